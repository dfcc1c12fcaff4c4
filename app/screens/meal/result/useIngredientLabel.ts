import { useTranslation } from 'react-i18next';
import { type IngredientValues } from './getIngredientValues';

/** What a screen reader says for an ingredient's row. */
export function useIngredientLabel() {
  const { t } = useTranslation();

  return ({ title, kcal, carbs, protein, fat }: IngredientValues, amountText = '') =>
    [
      title,
      amountText,
      t('kcal', { count: kcal }),
      `${carbs}${t('carbs')}`,
      `${protein}${t('protein')}`,
      `${fat}${t('fat')}`,
    ]
      .filter(Boolean)
      .join(' ');
}
