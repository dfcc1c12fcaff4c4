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
  isEnabled?: boolean;
  /** Called before the meal changes, with grams or milliliters. */
  onApplied?: (previousAmount: number, nextAmount: number) => void;
}

/**
 * A press on a button blurs the input first. Within this time, an invalid amount still cancels the
 * button's action.
 */
const REFUSAL_MS = 600;

/** Input for the amount of a meal. The amount is applied on blur. */
export function useMealAmountInput({
  meal,
  amountText,
  isMetric,
  isEnabled = true,
  onApplied,
}: MealAmountInputOptions) {
  const { t } = useTranslation();
  const toasts = useToast();
  const { changeMeal } = useMealSession();
  const pendingEditRef = use(PendingEditContext);
  const inputRef = useRef<TextInput>(null);
  const refusedAt = useRef(-Infinity);
  const [isFocused, setFocused] = useState(false);
  const [value, setValue] = useState(amountText);
  const [shownText, setShownText] = useState(amountText);
  if (shownText !== amountText) {
    setShownText(amountText);
    setValue(amountText);
  }

  const editable = isEnabled ? meal : undefined;

  function refuse() {
    refusedAt.current = Date.now();
    setValue(amountText);
    toasts.showError(t('mealEdit.invalidValueEntered'));
  }

  /** Returns false if the amount is invalid. */
  function apply(): boolean {
    // The displayed amount is rounded: without a change, the meal keeps its exact amount.
    if (!editable || value === amountText) return true;
    const amount = parseMealAmount(value, editable, isMetric);
    if (amount === undefined) {
      refuse();
      return false;
    }
    if (amount === editable.amount) return true;
    onApplied?.(editable.amount, amount);
    changeMeal(Actions.MealState.updateMealMacros({ meal: withAmount(editable, amount) }));
    return true;
  }

  const applyPending = useEffectEvent(() =>
    isFocused ? apply() : Math.abs(Date.now() - refusedAt.current) > REFUSAL_MS,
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
    isInvalid: !!editable && value !== '' && !isValidAmountValue(value, isInServings(editable)),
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
