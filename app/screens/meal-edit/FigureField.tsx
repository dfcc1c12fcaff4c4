import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { MacroInput } from '@/app/ui/fields';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { type Figure } from './draft';
import { type MealEditFormState } from './useMealEditForm';

interface FigureFieldProps {
  figure: Figure;
  value?: number;
  isNew: boolean;
  form: MealEditFormState;
  onNext?: () => void;
}

const LABELS = {
  kcal: 'mealEdit.calories',
  carbs: 'mealEdit.carbs',
  protein: 'mealEdit.protein',
  fats: 'mealEdit.fat',
} as const;

const isCalories = (text: string) => Number(text) < 10_000;
const isWeight = (text: string) => Number(text) < 1000;

/** The calories or one of the macronutrients. It can be typed when it isn't worked out. */
export function FigureField({ figure, value, isNew, form, onNext }: FigureFieldProps) {
  const { t } = useTranslation();
  const { C3, C10, C41, C55 } = useTheme();
  const isEnergy = figure === 'kcal';
  const { Icon, color } = {
    kcal: { Icon: undefined, color: C3 },
    carbs: { Icon: Icons.px20.Carbs, color: C55 },
    protein: { Icon: Icons.px20.Protein, color: C41 },
    fats: { Icon: Icons.px20.Fat, color: C10 },
  }[figure];
  const label = t(LABELS[figure]);

  return (
    <MacroInput
      ref={form.register(figure)}
      accessibilityLabel={label}
      initialValue={value}
      postfix={isEnergy ? undefined : t('mealEdit.metricGram')}
      decimalAllowed={!isEnergy}
      validate={isEnergy ? isCalories : isWeight}
      editable={isNew || !form.isCalculated}
      canBeUndefined={isNew}
      onChangeValue={text => form.changeFigure(figure, text)}
      onNext={onNext}
    >
      {Icon && <Icon fill={color} style={styles.icon} />}
      <Text style={[styles.label, { color: C3 }]}>{label}</Text>
    </MacroInput>
  );
}

const styles = StyleSheet.create({
  icon: { marginEnd: 8 },
  label: { ...Typography.Body17Semibold, flex: 1 },
});
