import { getLocales } from 'expo-localization';

/** The locale identifier that the phone is set to, as in `pt-BR`. */
export const getDeviceLocale = (): string => getLocales()[0].languageTag;
