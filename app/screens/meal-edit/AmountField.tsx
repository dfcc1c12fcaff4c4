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

const WORDS = {
  metric: {
    [MealUnits.g]: { label: 'mealEdit.metricGram', title: 'mealEdit.grams' },
    [MealUnits.ml]: { label: 'mealEdit.metricMl', title: 'mealEdit.milliliters' },
  },
  imperial: {
    [MealUnits.g]: { label: 'mealEdit.imperialGram', title: 'mealEdit.ounces' },
    [MealUnits.ml]: { label: 'mealEdit.imperialMl', title: 'mealEdit.fluidOunces' },
  },
} as const;

/** Returns the short label and the full name of a stored unit. */
function useUnitWords() {
  const { t } = useTranslation();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const words = isMetric ? WORDS.metric : WORDS.imperial;

  return (units: MealUnits) => {
    // Meals from old versions can have an unknown unit. It counts as milliliters.
    const { label, title } = words[units] ?? words.ml;
    return { label: t(label), title: t(title) };
  };
}

interface AmountFieldProps {
  mode: MealEditScreenMode;
  draft: MealFormValues;
  form: MealEditFormState;
  onNext?: () => void;
}

export function AmountField({ mode, draft, form, onNext }: AmountFieldProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const getWords = useUnitWords();
  const { units, displayMode } = draft;
  const isNew = mode === MealEditScreenMode.add;
  const label = t('mealEdit.amountEaten');

  return (
    <MacroInput
      // Remounts the input, whose value and limits depend on the display mode.
      key={displayMode}
      ref={form.register('amount')}
      accessibilityLabel={label}
      initialValue={form.shownAmount}
      postfix={displayMode === MealDisplayMode.serving ? undefined : getWords(units).label}
      validate={form.isValidAmount}
      canBeUndefined={isNew}
      onChangeValue={form.changeAmount}
      onNext={onNext}
    >
      {isNew && (
        <UnitSelector
          accessibilityLabel={label}
          titles={{
            [MealUnits.g]: getWords(MealUnits.g).title,
            [MealUnits.ml]: getWords(MealUnits.ml).title,
          }}
          selected={units}
          onSelect={form.changeUnits}
        />
      )}
      {displayMode && (
        <UnitSelector
          accessibilityLabel={label}
          titles={{
            [MealDisplayMode.amount]: getWords(units).title,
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
