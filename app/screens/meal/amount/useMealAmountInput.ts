import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type TextInput } from 'react-native';
import { isValidAmountValue } from '@/app/state/formulas/MealAmountUtils';
import { useMealSession } from '@/app/state/meals/MealSession';
import { type MealRecord } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { moveCaretToEnd, normalizeDigits } from '@/app/ui/fields';
import { useToast } from '@/app/ui/toasts';
import { PendingEditContext } from '../pendingEdit';
import { isInServings, parseMealAmount, withAmount } from './mealAmount';

interface MealAmountInputOptions {
  meal?: MealRecord;
  /** Text of the input while it isn't edited. */
  amountText: string;
  isMetric: boolean;
  /** Whether the input can change the meal. All current screens leave it enabled. */
  isEnabled?: boolean;
  /** Called before the meal changes, with grams or milliliters. */
  onApply?: (previousAmount: number, nextAmount: number) => void;
}

/** A button press that blurs an invalid input arrives within this time, and is cancelled. */
const REJECTION_MS = 600;

/** Input for the amount of a meal. The amount is applied on blur. */
export function useMealAmountInput({
  meal,
  amountText,
  isMetric,
  isEnabled = true,
  onApply,
}: MealAmountInputOptions) {
  const { t } = useTranslation();
  const toasts = useToast();
  const { changeMeal } = useMealSession();
  const pendingEditRef = use(PendingEditContext);
  const inputRef = useRef<TextInput>(null);
  const rejectedAt = useRef(-Infinity);
  const [isFocused, setFocused] = useState(false);
  const [value, setValue] = useState(amountText);
  const [lastAmountText, setLastAmountText] = useState(amountText);
  if (lastAmountText !== amountText) {
    setLastAmountText(amountText);
    setValue(amountText);
  }

  const editableMeal = isEnabled ? meal : undefined;

  function rejectValue() {
    rejectedAt.current = Date.now();
    setValue(amountText);
    toasts.showError(t('mealEdit.invalidValueEntered'));
  }

  /** Returns false if the amount is invalid. */
  function apply(): boolean {
    // The displayed amount is rounded: without a change, the meal keeps its exact amount.
    if (!editableMeal || value === amountText) return true;
    const amount = parseMealAmount(value, editableMeal, isMetric);
    if (amount === undefined) {
      rejectValue();
      return false;
    }
    if (amount === editableMeal.amount) return true;
    onApply?.(editableMeal.amount, amount);
    changeMeal(Actions.MealState.updateMealMacros({ meal: withAmount(editableMeal, amount) }));
    return true;
  }

  const applyPending = useEffectEvent(() =>
    isFocused ? apply() : Math.abs(Date.now() - rejectedAt.current) > REJECTION_MS,
  );
  useEffect(() => {
    pendingEditRef.current = () => applyPending();
    return () => {
      pendingEditRef.current = null;
    };
  }, [pendingEditRef]);

  return {
    inputRef,
    value,
    isFocused,
    isInvalid:
      !!editableMeal && value !== '' && !isValidAmountValue(value, isInServings(editableMeal)),
    onChangeText: (typed: string) => setValue(normalizeDigits(typed)),
    onFieldPress: () => inputRef.current?.focus(),
    onFocus() {
      moveCaretToEnd(inputRef.current, value);
      setFocused(true);
    },
    onBlur() {
      setFocused(false);
      apply();
    },
  };
}
