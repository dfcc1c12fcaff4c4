import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NutritionField, NUTRITION_KEYS, KeyboardAwareForm, SubmitButton } from '@/app/ui/fields';
import { MealEditScreenMode } from '@/app/ui/navigation/routeParams';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useToast } from '@/app/ui/toasts';
import { isAndroid } from '@/platform/os';
import { ANDROID_SHEET_DETENT } from '@/app/ui/navigation/routes';
import { AmountField } from './AmountField';
import { CalculationRow } from './CalculationRow';
import { hasName, isChanged, isComplete, isRenamed, type MealFormValues } from './mealFormValues';
import { TitleField } from './TitleField';
import { useMealEditForm } from './useMealEditForm';

/** Position of the sheet's bottom edge, for avoiding the keyboard. */
function useSheetInsets() {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();

  return {
    bottomInset: bottom,
    // With an open keyboard, Android moves the sheet up into the free space above it.
    heightBelow: isAndroid() ? (1 - ANDROID_SHEET_DETENT) * (height - top) : 0,
  };
}

function useMealEditFormStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    hint: {
      ...Typography.Subheadline15Regular,
      color: colors.textSecondary,
    },
    line: {
      height: StyleSheet.hairlineWidth,
      marginTop: 24,
      marginBottom: 8,
      backgroundColor: colors.border,
    },
    label: { ...Typography.Body17Semibold, color: colors.text, marginTop: 16, marginBottom: 4 },
    heading: {
      ...Typography.Subheadline15Semibold,
      color: colors.textSecondary,
      marginTop: 24,
      marginBottom: 8,
    },
  });
}

interface MealEditFormProps {
  mode: MealEditScreenMode;
  initialValues: MealFormValues;
  formValues: MealFormValues;
  onChange: (formValues: MealFormValues) => void;
  onSubmit: (isCalculated: boolean) => void;
}

export function MealEditForm({
  mode,
  initialValues,
  formValues,
  onChange,
  onSubmit,
}: MealEditFormProps) {
  const { t } = useTranslation();
  const isCardLayout = useIsCardLayout();
  const styles = useMealEditFormStyles();
  const form = useMealEditForm(formValues, onChange);
  const { showError } = useToast();
  const { isCalculated } = form;
  const isNew = mode === MealEditScreenMode.add;
  const canEditNutrients = isNew || !isCalculated;

  const getButtonTitle = () => {
    if (isNew) return t(isComplete(formValues) ? 'mealEdit.addIngredient' : 'continue');
    return t(isRenamed(formValues) && isCalculated ? 'continue' : 'done');
  };

  return (
    <KeyboardAwareForm
      {...useSheetInsets()}
      paddingTop={isCardLayout ? 84 : 52}
      button={
        (isNew || isChanged(formValues, initialValues)) && (
          <SubmitButton
            title={getButtonTitle()}
            disabled={!hasName(formValues)}
            onPress={() =>
              form.validate()
                ? onSubmit(isCalculated)
                : showError(t('mealEdit.invalidValueEntered'))
            }
          />
        )
      }
    >
      <TitleField
        value={formValues.name}
        placeholder={t(
          mode === MealEditScreenMode.meal ? 'mealEdit.mealName' : 'mealEdit.ingredientName',
        )}
        onChangeText={form.changeName}
      />
      {isNew && (
        <>
          <Text style={styles.hint}>{t('mealEdit.ingredientNameDescription')}</Text>
          <View style={styles.line} />
        </>
      )}
      {(isNew || formValues.displayMode) && (
        <Text style={styles.label}>{t('mealEdit.amountEaten')}</Text>
      )}
      <AmountField
        mode={mode}
        formValues={formValues}
        form={form}
        onNext={canEditNutrients ? () => form.focus('kcal') : undefined}
      />
      {!isNew && <CalculationRow isCalculated={isCalculated} onChange={form.changeCalculated} />}
      {NUTRITION_KEYS.map((nutrient, index) => {
        const next = NUTRITION_KEYS[index + 1];
        return (
          <View key={nutrient}>
            {nutrient === 'carbs' && (
              <AutoSizeText accessibilityRole="header" style={styles.heading}>
                {t('mealEdit.macronutrients')}
              </AutoSizeText>
            )}
            <NutritionField
              ref={form.register(nutrient)}
              nutrient={nutrient}
              initialValue={formValues.macros[nutrient]}
              editable={canEditNutrients}
              canBeUndefined={isNew}
              onChangeValue={text => form.changeNutrient(nutrient, text)}
              onNext={next && (() => form.focus(next))}
            />
          </View>
        );
      })}
    </KeyboardAwareForm>
  );
}
