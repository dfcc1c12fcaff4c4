import { useTranslation } from 'react-i18next';
import { usePunctuation } from '@/app/locales/usePunctuation';

/** What a screen reader says of food, as in "Rice and chicken breast, 425 kcal". */
export function useFoodLabel() {
  const { t } = useTranslation();
  const { comma } = usePunctuation();

  return (name: string, kcal: number, ...details: (string | false)[]) =>
    [name, t('kcal', { count: Math.round(kcal) }), ...details].filter(Boolean).join(comma);
}
