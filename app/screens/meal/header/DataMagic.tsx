export const DataMagic = () => null;
