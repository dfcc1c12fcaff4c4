import { useTranslation } from 'react-i18next';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';
import { usePunctuation } from '@/app/locales/usePunctuation';

/** Formats the healthiness, as in "Healthiness: 9 / 10". */
export function useHealthinessText() {
  const { t } = useTranslation();
  const { colon } = usePunctuation();
  const isolate = useBidiIsolate();

  return (usefulness: number) => `${t('meal.healthiness')}${colon}${isolate(`${usefulness} / 10`)}`;
}
