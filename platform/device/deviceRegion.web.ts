/** The country of the browser's language, as in `DE`; empty when it names none. */
export const getDeviceRegion = (): string =>
  new Intl.Locale(globalThis.navigator?.language || 'en').region ?? '';
