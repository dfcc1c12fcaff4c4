/** Language tag, for example `pt-BR`. */
export const getDeviceLocale = (): string => globalThis.navigator?.language ?? '';
