import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { FigureField } from '@/app/ui/fields';
import { useManualEntryStyles } from './ManualEntry.styles';
import { type ManualForm } from './useManualForm';

/** The calories and what they come from. */
export function NutritionFields({ getFieldProps }: Pick<ManualForm, 'getFieldProps'>) {
  const { t } = useTranslation();
  const styles = useManualEntryStyles();

  return (
    <>
      <FigureField figure="kcal" {...getFieldProps('kcal')} />
      <Text accessibilityRole="header" style={styles.heading}>
        {t('mealEdit.macronutrients')}
      </Text>
      <FigureField figure="carbs" {...getFieldProps('carbs')} />
      <FigureField figure="protein" {...getFieldProps('protein')} />
      <FigureField figure="fats" {...getFieldProps('fats')} />
    </>
  );
}
