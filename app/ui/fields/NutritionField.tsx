import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { MacroInput, type MacroInputHandle } from './MacroInput';

/** Nutrition values of a meal, in the order of their fields. */
export const NUTRITION_KEYS = ['kcal', 'carbs', 'protein', 'fats'] as const;

export type NutritionKey = (typeof NUTRITION_KEYS)[number];

interface NutritionFieldProps {
  ref?: Ref<MacroInputHandle>;
  nutrient: NutritionKey;
  initialValue?: number;
  editable?: boolean;
  canBeUndefined?: boolean;
  onChangeValue: (text?: string) => void;
  onNext?: () => void;
}

const LABELS = {
  kcal: 'mealEdit.calories',
  carbs: 'mealEdit.carbs',
  protein: 'mealEdit.protein',
  fats: 'mealEdit.fat',
} as const;

/** Page margins, icon and input. */
const RESERVED_WIDTH = 164;

const isValidCalories = (text: string) => Number(text) < 10_000;
const isValidGrams = (text: string) => Number(text) < 1000;

/** Input for a meal's calories or one of its macronutrients. */
export function NutritionField({ nutrient, ...inputProps }: NutritionFieldProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isCalories = nutrient === 'kcal';
  const { Icon, color } = {
    kcal: { Icon: undefined, color: colors.text },
    carbs: { Icon: Icons.px20.Carbs, color: colors.carbs },
    protein: { Icon: Icons.px20.Protein, color: colors.protein },
    fats: { Icon: Icons.px20.Fat, color: colors.fat },
  }[nutrient];
  const label = t(LABELS[nutrient]);

  return (
    <MacroInput
      {...inputProps}
      accessibilityLabel={label}
      postfix={isCalories ? undefined : t('mealEdit.metricGram')}
      decimalAllowed={!isCalories}
      validate={isCalories ? isValidCalories : isValidGrams}
    >
      {Icon && <Icon fill={color} />}
      <AutoSizeText
        reservedWidth={RESERVED_WIDTH}
        charWidth={0.62}
        style={[styles.label, { color: colors.text }]}
      >
        {label}
      </AutoSizeText>
    </MacroInput>
  );
}

const styles = StyleSheet.create({ label: { ...Typography.Body17Semibold, flex: 1 } });
