/** The locale identifier that the browser is set to, as in `pt-BR`. */
export const getDeviceLocale = (): string => globalThis.navigator?.language ?? '';
