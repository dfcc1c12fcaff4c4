import { useTranslation } from 'react-i18next';
import { i18n } from '@/framework/i18n/i18n';
import { StringHelpers } from './StringHelpers';

/** English begins each word of a title or a dish with a capital. Other languages write it as it comes. */
const isEnglish = (language = 'en') => language.startsWith('en');

const getLocale = () => i18n.language.replace('_', '-');

export const toTitleCase = (name: string) =>
  isEnglish(i18n.language)
    ? StringHelpers.capitalizeEachWord(name)
    : name.charAt(0).toLocaleUpperCase(getLocale()) + name.slice(1);

/** For a title that the tables have in capitals, among others that aren't. */
export const capsToTitleCase = (title: string) => toTitleCase(title.toLocaleLowerCase(getLocale()));

/** The same for texts as they are shown, which the person may have typed. */
export const useTitleCase = () =>
  isEnglish(useTranslation().i18n.language) ? 'capitalize' : 'none';
