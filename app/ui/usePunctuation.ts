import { useTranslation } from 'react-i18next';

const ENGLISH = { comma: ', ', colon: ': ' };

const OTHERS: Partial<Record<string, Partial<typeof ENGLISH>>> = {
  ar: { comma: '، ' },
  fr: { colon: ' : ' },
  ja: { comma: '、', colon: '：' },
};

/** The marks, with their blanks, that join two short texts in the interface's language. */
export const usePunctuation = () => ({
  ...ENGLISH,
  ...OTHERS[useTranslation().i18n.language],
});
