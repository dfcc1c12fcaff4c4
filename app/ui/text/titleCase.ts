import { useTranslation } from 'react-i18next';
import { i18n } from '@/framework/i18n/i18n';
import { StringHelpers } from './StringHelpers';

/** English capitalizes each word of titles and dish names, other languages only the first. */
const isEnglish = (language = 'en') => language.startsWith('en');

const getLocale = () => i18n.language.replace('_', '-');

export const toTitleCase = (name: string) =>
  isEnglish(i18n.language)
    ? StringHelpers.capitalizeEachWord(name)
    : name.charAt(0).toLocaleUpperCase(getLocale()) + name.slice(1);

/** For uppercase translations that are shown next to titles in normal case. */
export const capsToTitleCase = (title: string) => toTitleCase(title.toLocaleLowerCase(getLocale()));

/** `textTransform` with the same rule, which keeps the user's own capitalization. */
export const useTitleCase = () =>
  isEnglish(useTranslation().i18n.language) ? 'capitalize' : 'none';
