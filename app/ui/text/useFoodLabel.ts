import { useTranslation } from 'react-i18next';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

/** Accessibility label of food, such as "Rice and chicken breast, 425 kcal". */
export function useFoodLabel() {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();

  return (name: string, kcal: number, ...details: (string | false)[]) =>
    joinLabel(name, t('kcal', { count: Math.round(kcal) }), ...details);
}
