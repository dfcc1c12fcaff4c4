import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CloseButton } from '@/app/ui/buttons';
import { NutritionField, KeyboardAwareForm, SubmitButton, TitleInput } from '@/app/ui/fields';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useToast } from '@/app/ui/toasts';
import { dismissKeyboard } from '../dismissKeyboard';
import { useEntryNavigation } from '../useEntryNavigation';
import { AmountField } from './AmountField';
import { type ManualFormDraftProps, useManualForm } from './useManualForm';

function useManualEntryStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    layout: { flex: 1, backgroundColor: colors.card },
    name: { marginBottom: 40 },
    label: { ...Typography.Body17Semibold, color: colors.text },
    heading: {
      ...Typography.Subheadline15Semibold,
      color: colors.textSecondary,
      marginTop: 24,
      marginBottom: 16,
    },
  });
}

/** Approximate height of `MealInputModePicker` and its margins, below the form. */
const HEIGHT_BELOW = 100;

interface ManualEntryProps extends ManualFormDraftProps {
  selectedDate?: string;
}

/** Form for meals with known nutrition values. */
export function ManualEntry({ selectedDate, ...draftProps }: ManualEntryProps) {
  const { t } = useTranslation();
  const styles = useManualEntryStyles();
  const { closeForm, openMeal } = useEntryNavigation();
  const { showError } = useToast();
  const form = useManualForm(draftProps, selectedDate);
  const { isMetric, displayMode, setDisplayMode, getFieldProps } = form;

  async function handleContinue() {
    if (form.hasError()) return showError(t('mealEdit.invalidValueEntered'));
    const meal = form.toMeal();
    await dismissKeyboard();
    openMeal({ mode: MealScreenMode.manual, meal });
  }

  return (
    <View style={styles.layout}>
      <KeyboardAwareForm
        paddingTop={52}
        heightBelow={HEIGHT_BELOW}
        button={
          <SubmitButton
            title={t('continue')}
            disabled={!form.isComplete}
            onPress={() => void handleContinue()}
          />
        }
      >
        <TitleInput
          value={form.name}
          onChangeText={form.setName}
          placeholder={t('mealEdit.enterWhatYouAte')}
          onNext={() => form.focus('amount')}
          style={styles.name}
        />
        <Text style={styles.label}>{t('mealEdit.amountEaten')}</Text>
        <AmountField
          isMetric={isMetric}
          displayMode={displayMode}
          setDisplayMode={setDisplayMode}
          getFieldProps={getFieldProps}
        />
        <NutritionField nutrient="kcal" {...getFieldProps('kcal')} />
        <AutoSizeText accessibilityRole="header" style={styles.heading}>
          {t('mealEdit.macronutrients')}
        </AutoSizeText>
        <NutritionField nutrient="carbs" {...getFieldProps('carbs')} />
        <NutritionField nutrient="protein" {...getFieldProps('protein')} />
        <NutritionField nutrient="fats" {...getFieldProps('fats')} />
      </KeyboardAwareForm>
      <CloseButton onPress={() => void closeForm()} />
    </View>
  );
}
