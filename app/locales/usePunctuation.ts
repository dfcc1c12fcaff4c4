import { useTranslation } from 'react-i18next';
import { type locales } from '@/app/locales';
import { i18n } from '@/framework/i18n/i18n';

interface Punctuation {
  comma: string;
  colon: string;
  /** Between a weekday and a date. Defaults to the comma. */
  weekdaySeparator?: string;
  /** After the year, in languages that write dates as year, month, day, weekday. */
  yearSeparator?: string;
}

const WESTERN: Punctuation = { comma: ', ', colon: ': ' };

const PUNCTUATION: Record<keyof typeof locales, Punctuation> = {
  af: WESTERN,
  ar: { ...WESTERN, comma: '، ' },
  bg: WESTERN,
  cs: WESTERN,
  da: WESTERN,
  de: WESTERN,
  el: WESTERN,
  en: WESTERN,
  es: WESTERN,
  es_mx: WESTERN,
  et: WESTERN,
  fi: WESTERN,
  fr: { ...WESTERN, colon: ' : ', weekdaySeparator: ' ' },
  he: WESTERN,
  hu: { ...WESTERN, yearSeparator: '. ' },
  id: WESTERN,
  it: { ...WESTERN, weekdaySeparator: ' ' },
  ja: { comma: '、', colon: '：', yearSeparator: '年' },
  ko: { ...WESTERN, yearSeparator: '년 ' },
  lt: { ...WESTERN, yearSeparator: ' m. ' },
  lv: WESTERN,
  ms: WESTERN,
  nb: WESTERN,
  nl: WESTERN,
  no: WESTERN,
  pl: WESTERN,
  pt: WESTERN,
  pt_br: WESTERN,
  ro: WESTERN,
  ru: WESTERN,
  sk: WESTERN,
  sl: WESTERN,
  sr: WESTERN,
  sv: WESTERN,
  th: { ...WESTERN, comma: ' ' },
  tr: WESTERN,
  uk: WESTERN,
  vi: WESTERN,
};

/** Punctuation of the displayed language, including spaces. */
export const usePunctuation = (): Punctuation =>
  PUNCTUATION[i18n.getResolvedLanguage(useTranslation().i18n.language) as keyof typeof locales];
