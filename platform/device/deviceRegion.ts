import { getLocales } from 'expo-localization';

/** The country of the device's current locale, as in `DE`; empty when it names none. */
export const getDeviceRegion = (): string => getLocales()[0].regionCode ?? '';
