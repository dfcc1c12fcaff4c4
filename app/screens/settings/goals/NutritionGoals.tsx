/*
 * Brings together the calorie goal, the diet, the macronutrients and, for some users, the food
 * preferences. The values shown are derived from the profile in the store on each render, so
 * changes made on the screens opened from here appear without being passed back. The
 * macronutrients have no screens of their own: their three rows open one shared sheet, whose
 * result goes through `handleMacronutrientsSave`.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { getMacronutrients } from '@/app/state/formulas/nutritionFormulas';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { EatingStyle, FoodAllergy } from '@/app/state/userProperties/enums';
import { type DietShares } from '@/app/state/userProperties/types';
import { PageTitle } from '@/app/ui/bars';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { Page } from '@/app/ui/page/Page';
import { type SheetHandle } from '@/app/ui/sheets';
import { useTheme } from '@/app/ui/theme';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { MacronutrientsModal } from '../macros/MacronutrientsModal';
import { getPercents } from '../macros/macroSplit';
import { CustomRowButton } from '../rows/CustomRowButton';
import { RowGroup } from '../rows/RowGroup';
import { DietRow } from './DietRow';
import { saveMacronutrients } from './saveMacronutrients';

export function NutritionGoalsScreen({
  navigation,
}: ScreenProps<typeof NavigatorScreens.NutritionGoals>) {
  const { t } = useTranslation();
  const colors = useTheme();
  // Opens the sheet from the rows and closes it after saving. The sheet is rendered beside the
  // page, not inside its scrolling content.
  const editor = useRef<SheetHandle>(null);
  const isCardLayout = useIsCardLayout();
  const profile = useAppSelector(Selectors.UserProperties.getState);
  const { calorieNorm, dietType, customDietValues } = profile;
  // Profiles without food preferences count as "Everything" with an empty list of allergies. On
  // their own, these defaults don't make the preferences appear.
  const { eatingStyle = EatingStyle.everything, foodAllergies = [] } = profile;
  // "None" is stored as an item but must not be counted. A list with only "None" shows 0 in the
  // row, while the unfiltered list below still has a length of 1 and keeps the group visible.
  const allergies = foodAllergies.filter(allergy => allergy !== FoodAllergy.none);
  // The grams are calculated from the diet and the calorie goal and are not read from the profile.
  // A new goal or diet therefore changes all three rows at once.
  const grams = getMacronutrients(dietType, calorieNorm, customDietValues);
  // Based on the same goal as the grams, so the percentage and the amount in a row belong
  // together. Passing another goal here would make them disagree.
  const percents = getPercents(calorieNorm, grams);
  // Food preferences belong to the experiment with the card layout. Other users only see them if
  // some are stored. "None" counts, too: it is an item of `foodAllergies`.
  const hasPreferences =
    isCardLayout || foodAllergies.length > 0 || eatingStyle !== EatingStyle.everything;

  // Receives the split together with a calorie goal from the sheet and hands both to
  // `saveMacronutrients`. The sheet is closed here, after saving, so an exception while saving
  // would leave it open.
  function handleMacronutrientsSave(split: DietShares, goal: number) {
    saveMacronutrients(split, goal);
    editor.current?.close();
  }

  return (
    <>
      <Page
        bar={scrollY => <PageTitle title={t('nutritionGoals')} translationY={scrollY} />}
        contentStyle={{ gap: 24, paddingTop: 8 }}
      >
        <RowGroup>
          <CustomRowButton
            Icon={Icons.px24.Fire}
            title={t('settings.calorieGoal.title')}
            detail={t('kcal', { count: calorieNorm })}
            detailColor={colors.textHighlight}
            onPress={() => navigation.navigate(NavigatorScreens.CalorieGoal)}
          />
          <DietRow />
        </RowGroup>
        <RowGroup title={t('mealEdit.macronutrients')}>
          {(
            [
              ['carbs', Icons.px24.Carbs, colors.carbs],
              ['protein', Icons.px24.Protein, colors.protein],
              ['fat', Icons.px24.Fat, colors.fat],
            ] as const
          ).map(([key, Icon, color]) => (
            <CustomRowButton
              key={key}
              Icon={Icon}
              iconColor={color}
              title={t(key)}
              titleSpan={`${percents[key]}%`}
              detail={`${grams[key]} ${t('nutritionGoalsModal.metricGram')}`}
              detailColor={colors.textHighlight}
              onPress={() => void editor.current?.open()}
            />
          ))}
        </RowGroup>
        {hasPreferences && (
          <RowGroup title={t('foodPreferences.title')}>
            <CustomRowButton
              Icon={Icons.px24.Food}
              title={t('foodPreferences.eatingStyle.title')}
              detail={t(`foodPreferences.eatingStyle.${eatingStyle}`)}
              detailColor={colors.textHighlight}
              onPress={() => navigation.navigate(NavigatorScreens.EatingStyle)}
            />
            <CustomRowButton
              Icon={Icons.px24.Taboo}
              title={t('foodPreferences.allergies.title')}
              detail={String(allergies.length)}
              detailColor={colors.textHighlight}
              onPress={() => navigation.navigate(NavigatorScreens.Allergies)}
            />
          </RowGroup>
        )}
      </Page>
      <MacronutrientsModal ref={editor} onSave={handleMacronutrientsSave} />
    </>
  );
}
