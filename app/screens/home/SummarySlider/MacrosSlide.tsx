/*
 * Compares the protein, carbs and fat eaten on the selected day with goals derived from the user's
 * diet type and that day's goal. The three items are returned in a fragment, so they become direct
 * children of the slider's card, which lays them out.
 */
import { useTranslation } from 'react-i18next';
import { getMacronutrients } from '@/app/state/formulas/nutritionFormulas';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useTheme } from '@/app/ui/theme';
import { useDayGoal } from '../useDayGoal';
import { MacroItem } from './MacroItem';

export function MacrosSlide({ selectedDate }: { selectedDate: string }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { dietType, customDietValues } = useAppSelector(Selectors.UserProperties.getState);
  // useDayGoal is a hook although it is called inside an argument, so this line must not move into
  // a condition.
  const goals = getMacronutrients(dietType, useDayGoal(selectedDate), customDietValues);
  // Undefined for a day without a diary entry, which is shown as 0 eaten. The diary calls its
  // field fats, while the goals use fat.
  const eaten = useAppSelector(
    state => Selectors.MealsDiary.selectById(state, selectedDate)?.macrosTotal,
  );

  return (
    <>
      <MacroItem
        title={t('protein')}
        value={eaten?.protein ?? 0}
        goal={goals.protein}
        fillColor={colors.proteinHome}
      />
      <MacroItem
        title={t('carbs')}
        value={eaten?.carbs ?? 0}
        goal={goals.carbs}
        fillColor={colors.carbs}
      />
      <MacroItem
        title={t('fat')}
        value={eaten?.fats ?? 0}
        goal={goals.fat}
        fillColor={colors.fat}
      />
    </>
  );
}
