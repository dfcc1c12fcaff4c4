import { useTranslation } from 'react-i18next';
import { useLeftToRight } from '@/app/ui/useLeftToRight';
import { usePunctuation } from '@/app/ui/usePunctuation';

/** Writes how healthy a meal is, as in "Healthiness: 9 / 10". */
export function useHealthinessText() {
  const { t } = useTranslation();
  const { colon } = usePunctuation();
  const leftToRight = useLeftToRight();

  return (usefulness: number) =>
    `${t('meal.healthiness')}${colon}${leftToRight(`${usefulness} / 10`)}`;
}
