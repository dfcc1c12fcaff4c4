import { useTranslation } from 'react-i18next';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { useFoodLabel } from '@/app/ui/text/useFoodLabel';
import { type IngredientValues } from './getIngredientValues';

/** What a screen reader says for an ingredient's row: its figures with their names. */
export function useIngredientLabel() {
  const { t } = useTranslation();
  const { comma } = usePunctuation();
  const getFoodLabel = useFoodLabel();

  return ({ title, kcal, ...macros }: IngredientValues, amountText?: string) =>
    getFoodLabel(
      amountText ? [title, amountText].join(comma) : title,
      kcal,
      ...(['carbs', 'protein', 'fat'] as const).map(
        macro => `${t(macro)} ${t('gram', { count: macros[macro] })}`,
      ),
    );
}
