import { useTranslation } from 'react-i18next';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

/** What a screen reader says of food, as in "Rice and chicken breast, 425 kcal". */
export function useFoodLabel() {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();

  return (name: string, kcal: number, ...details: (string | false)[]) =>
    joinLabel(name, t('kcal', { count: Math.round(kcal) }), ...details);
}
