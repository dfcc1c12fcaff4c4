import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { MacroInput } from '@/app/ui/fields';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useManualEntryStyles } from './ManualEntry.styles';
import { type ManualForm } from './useManualForm';

const isBelow = (bound: number) => (text: string) => Number(text) < bound;

/** The calories and what they come from. */
export function NutritionFields({ form }: { form: ManualForm }) {
  const { t } = useTranslation();
  const { C10, C41, C55 } = useTheme();
  const styles = useManualEntryStyles();
  const macros = [
    { field: 'carbs', title: t('mealEdit.carbs'), Icon: Icons.px24.Carbs, color: C55 },
    { field: 'protein', title: t('mealEdit.protein'), Icon: Icons.px24.Protein, color: C41 },
    { field: 'fats', title: t('mealEdit.fat'), Icon: Icons.px24.Fat, color: C10 },
  ] as const;

  return (
    <>
      <MacroInput
        {...form.getFieldProps('kcal')}
        accessibilityLabel={t('mealEdit.calories')}
        decimalAllowed={false}
        validate={isBelow(10_000)}
      >
        <Text style={styles.label}>{t('mealEdit.calories')}</Text>
      </MacroInput>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('mealEdit.macronutrients')}
      </Text>
      {macros.map(({ field, title, Icon, color }) => (
        <MacroInput
          key={field}
          {...form.getFieldProps(field)}
          accessibilityLabel={title}
          postfix={t('mealEdit.metricGram')}
          validate={isBelow(1000)}
        >
          <View style={styles.nutrient}>
            <Icon width={20} height={20} fill={color} />
            <Text style={styles.label}>{title}</Text>
          </View>
        </MacroInput>
      ))}
    </>
  );
}
