import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';
import { UnitSelector, MacroInput } from '@/app/ui/fields';
import { MealEditScreenMode } from '@/app/ui/navigation/routeParams';
import { Typography, useTheme } from '@/app/ui/theme';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type MealFormValues } from './mealFormValues';
import { type MealEditFormState } from './useMealEditForm';

const UNIT_LABELS = {
  metric: {
    [MealUnits.g]: { label: 'mealEdit.metricGram', title: 'mealEdit.grams' },
    [MealUnits.ml]: { label: 'mealEdit.metricMl', title: 'mealEdit.milliliters' },
  },
  imperial: {
    [MealUnits.g]: { label: 'mealEdit.imperialGram', title: 'mealEdit.ounces' },
    [MealUnits.ml]: { label: 'mealEdit.imperialMl', title: 'mealEdit.fluidOunces' },
  },
} as const;

function useUnitLabels() {
  const { t } = useTranslation();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const unitLabels = isMetric ? UNIT_LABELS.metric : UNIT_LABELS.imperial;

  return (units: MealUnits) => {
    // Meals from old versions can have an unknown unit. It counts as milliliters.
    const { label, title } = unitLabels[units] ?? unitLabels.ml;
    return { label: t(label), title: t(title) };
  };
}

interface AmountFieldProps {
  mode: MealEditScreenMode;
  formValues: MealFormValues;
  form: MealEditFormState;
  onNext?: () => void;
}

export function AmountField({ mode, formValues, form, onNext }: AmountFieldProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const getUnitLabels = useUnitLabels();
  const { units, displayMode } = formValues;
  const isNew = mode === MealEditScreenMode.add;
  const label = t('mealEdit.amountEaten');

  return (
    <MacroInput
      // Remounts the input, whose value and limits depend on the display mode.
      key={displayMode}
      ref={form.register('amount')}
      accessibilityLabel={label}
      initialValue={form.displayAmount}
      postfix={displayMode === MealDisplayMode.serving ? undefined : getUnitLabels(units).label}
      validate={form.isValidAmount}
      canBeUndefined={isNew}
      onChangeValue={form.changeAmount}
      onNext={onNext}
    >
      {isNew && (
        <UnitSelector
          accessibilityLabel={label}
          titles={{
            [MealUnits.g]: getUnitLabels(MealUnits.g).title,
            [MealUnits.ml]: getUnitLabels(MealUnits.ml).title,
          }}
          selected={units}
          onSelect={form.changeUnits}
        />
      )}
      {displayMode && (
        <UnitSelector
          accessibilityLabel={label}
          titles={{
            [MealDisplayMode.amount]: getUnitLabels(units).title,
            [MealDisplayMode.serving]: t('mealEdit.serving'),
          }}
          selected={displayMode}
          onSelect={form.changeDisplayMode}
        />
      )}
      {!isNew && !displayMode && (
        <Text style={[styles.label, { color: colors.text }]}>{label}</Text>
      )}
    </MacroInput>
  );
}

const styles = StyleSheet.create({ label: { ...Typography.Body17Semibold, flex: 1 } });
