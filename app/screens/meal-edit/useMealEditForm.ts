import { type Ref, useRef, useState } from 'react';
import { type MealDisplayMode, type MealUnits } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type NutritionKey, NUTRITION_KEYS, type MacroInputHandle } from '@/app/ui/fields';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { getAmountFormat, isValidAmountText, parseAmountText, toFieldAmount } from './amountText';
import { hasCalculatedMacros, type MealFormValues, withAmount, withUnits } from './mealFormValues';

type Field = NutritionKey | 'amount';

/** Syncs the uncontrolled inputs with the form values. */
export function useMealEditForm(
  formValues: MealFormValues,
  onChange: (formValues: MealFormValues) => void,
) {
  const isCardLayout = useIsCardLayout();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const [isCalculated, setCalculated] = useState(() => hasCalculatedMacros(formValues));
  const fields = useRef(new Map<Field, MacroInputHandle>());
  const format = getAmountFormat(formValues, isMetric);

  function updateNutrients(next: MealFormValues, areCalculated: boolean) {
    for (const nutrient of NUTRITION_KEYS) {
      const value = next.macros[nutrient];
      const field = fields.current.get(nutrient);
      const text = `${value ?? ''}`;
      // Calculated values also replace an invalid text, which isn't part of the form values.
      const hasChanged = areCalculated
        ? text !== field?.value
        : value !== formValues.macros[nutrient];
      if (hasChanged) field?.setValue(text);
    }
    onChange(next);
  }

  return {
    isCalculated,
    displayAmount:
      formValues.amount === undefined ? undefined : toFieldAmount(formValues.amount, format),
    isValidAmount: (text: string) => isValidAmountText(text, format, isCardLayout),
    register:
      (field: Field): Ref<MacroInputHandle> =>
      handle => {
        if (handle) fields.current.set(field, handle);
        return () => void fields.current.delete(field);
      },
    focus: (field: Field) => fields.current.get(field)?.focus(),

    changeName: (name: string) => onChange({ ...formValues, name }),
    changeAmount(text?: string) {
      const amount = text === undefined ? undefined : parseAmountText(text, format);
      updateNutrients(withAmount(formValues, amount, isCalculated), isCalculated);
    },
    changeNutrient(nutrient: NutritionKey, text?: string) {
      setCalculated(false);
      const value = text === undefined ? undefined : Number(text);
      onChange({ ...formValues, macros: { ...formValues.macros, [nutrient]: value } });
    },
    changeCalculated(next: boolean) {
      setCalculated(next);
      if (next) updateNutrients(withAmount(formValues, formValues.amount, true), true);
    },
    changeUnits: (units: MealUnits) => onChange(withUnits(formValues, units, isMetric)),
    changeDisplayMode: (displayMode: MealDisplayMode) => onChange({ ...formValues, displayMode }),
    /** Whether all inputs are valid. An emptied amount counts as 0 and shows its error only now. */
    validate() {
      if (formValues.amount === 0) fields.current.get('amount')?.setValue('0');
      return (
        formValues.amount !== 0 && [...fields.current.values()].every(field => !field.hasError)
      );
    },
  };
}

export type MealEditFormState = ReturnType<typeof useMealEditForm>;
