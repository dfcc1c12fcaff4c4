import { getLocales } from 'expo-localization';

/** Country code of the device's locale, for example `DE`. Empty if it has none. */
export const getDeviceRegion = (): string => getLocales()[0].regionCode ?? '';
