import { useTranslation } from 'react-i18next';
import { usePunctuation } from '@/app/ui/usePunctuation';

/** Writes how healthy a meal is, as in "Healthiness: 9 / 10". */
export function useHealthinessText() {
  const { t } = useTranslation();
  const { colon } = usePunctuation();

  // The marks keep the score in its order among words that run from right to left.
  return (usefulness: number) => `${t('meal.healthiness')}${colon}\u2066${usefulness} / 10\u2069`;
}
