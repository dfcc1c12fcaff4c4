import { useTranslation } from 'react-i18next';
import { Text, useWindowDimensions, View } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { roundMacros } from '@/app/state/formulas/MathUtils';
import { type MealRecord } from '@/app/state/meals/types';
import { DishName, useIsLargeText } from '@/app/ui/text';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { Icons } from '@/app/ui/icons';
import {
  DishItemButtonVariant,
  useDishItemButtonStyles,
} from '@/app/ui/mealRow/DishItemButton.styles';
import { useFoodLabel } from '@/app/ui/text/useFoodLabel';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';

const MACROS = [
  { nutrient: 'protein', textKey: 'protein', Icon: Icons.px20.Protein },
  { nutrient: 'carbs', textKey: 'carbs', Icon: Icons.px20.Carbs },
  { nutrient: 'fats', textKey: 'fat', Icon: Icons.px20.Fat },
] as const;

/** Accessibility label with the calories and macronutrients of a meal. */
export function useMealLabel() {
  const { t } = useTranslation();
  const getFoodLabel = useFoodLabel();

  return ({ name, macrosTotal }: MealRecord) =>
    getFoodLabel(
      name,
      macrosTotal.kcal,
      ...MACROS.map(
        ({ nutrient, textKey }) =>
          `${t(textKey)} ${t('gram', { count: roundMacros(macrosTotal[nutrient]) })}`,
      ),
    );
}

/** Margins and photo of a row in the summary. */
const SUMMARY_RESERVED_WIDTH = 144;

interface DishTextsProps {
  meal: MealRecord;
  variant: DishItemButtonVariant;
}

export function DishTexts({ meal, variant }: DishTextsProps) {
  const styles = useDishItemButtonStyles(variant);
  const isSummary = variant === DishItemButtonVariant.summary;
  const isLargeText = useIsLargeText();
  const { width } = useWindowDimensions();

  return (
    <View style={styles.texts}>
      {!isSummary && <CaloriesAndTime meal={meal} variant={variant} />}
      <DishName
        availableWidth={isSummary ? width - SUMMARY_RESERVED_WIDTH : undefined}
        numberOfLines={isSummary && isLargeText ? undefined : 3}
        style={styles.name}
      >
        {meal.name}
      </DishName>
      {isSummary && <Macros meal={meal} variant={variant} />}
    </View>
  );
}

function Macros({ meal, variant }: DishTextsProps) {
  const { t } = useTranslation();
  const styles = useDishItemButtonStyles(variant);
  const iconSize = useIsWideLayout() ? 16 : 14;

  return (
    <View style={styles.macros}>
      <Text numberOfLines={1} style={styles.macroText}>
        {`${numberToStringWithSpaces(meal.macrosTotal.kcal)} ${t('kCalories')}`}
      </Text>
      {MACROS.map(({ nutrient, Icon }) => (
        <View key={nutrient} style={styles.macro}>
          <Icon width={iconSize} height={iconSize} />
          <Text style={styles.macroText}>{roundMacros(meal.macrosTotal[nutrient])}</Text>
        </View>
      ))}
    </View>
  );
}

function CaloriesAndTime({ meal, variant }: DishTextsProps) {
  const { t } = useTranslation();
  const styles = useDishItemButtonStyles(variant);
  const formatDate = useFormatDate();
  const timeFormat = DateTimeStrings.getShortTimeFormat();

  return (
    <View style={styles.topLine}>
      <Text style={styles.calories}>
        <Text style={styles.caloriesNumber}>{numberToStringWithSpaces(meal.macrosTotal.kcal)}</Text>
        {` ${t('kCalories')}`}
      </Text>
      <Text style={styles.time}>{formatDate(meal.datetime, timeFormat)}</Text>
    </View>
  );
}
