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
  /** What the field shows while nobody types. */
  amountText: string;
  isMetric: boolean;
  isEnabled?: boolean;
  /** Called just before the meal changes, with grams or millilitres. */
  onApplied?: (previousAmount: number, nextAmount: number) => void;
}

/** A press on a button takes the focus from the field first; it must still learn of a refusal. */
const REFUSAL_MS = 600;

/** Lets a person type how much of the meal there is. Leaving the field applies it. */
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

  /** Tells whether the meal now has the amount that the field shows. */
  function apply(): boolean {
    // What nobody typed is rounded, and the meal keeps its exact amount.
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
