import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { FigureField } from '@/app/ui/fields';
import { useManualEntryStyles } from './ManualEntry.styles';
import { type ManualForm } from './useManualForm';

/** The calories and what they come from. */
export function NutritionFields({ form }: { form: ManualForm }) {
  const { t } = useTranslation();
  const styles = useManualEntryStyles();

  return (
    <>
      <FigureField figure="kcal" {...form.getFieldProps('kcal')} />
      <Text accessibilityRole="header" style={styles.heading}>
        {t('mealEdit.macronutrients')}
      </Text>
      <FigureField figure="carbs" {...form.getFieldProps('carbs')} />
      <FigureField figure="protein" {...form.getFieldProps('protein')} />
      <FigureField figure="fats" {...form.getFieldProps('fats')} />
    </>
  );
}
