import { getLocales } from 'expo-localization';

/** Language tag, for example `pt-BR`. */
export const getDeviceLocale = (): string => getLocales()[0].languageTag;
