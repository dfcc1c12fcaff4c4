import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type MealDisplayMode } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { NUTRITION_KEYS, type MacroInputHandle } from '@/app/ui/fields';
import { EMPTY_PORTION, type Portion, convertPortion } from './portion';
import { type Nutrition, toManualMeal } from './toManualMeal';

const FIELDS = ['amount', ...NUTRITION_KEYS] as const;

type Field = (typeof FIELDS)[number];

const toNumber = (text?: string) => (text === undefined ? undefined : Number(text));

interface ManualFormValues {
  name: string;
  portion: Portion;
  nutrition: Nutrition;
}

const EMPTY_FORM: ManualFormValues = { name: '', portion: EMPTY_PORTION, nutrition: {} };

export interface ManualFormDraftProps {
  draftValues: unknown;
  onDraftChange: (draft: { form?: ManualFormValues }) => void;
}

export function useManualForm(
  { draftValues, onDraftChange }: ManualFormDraftProps,
  selectedDate?: string,
) {
  const isMetric = useAppSelector(state => Selectors.UserProperties.getState(state).isMetric);
  const [initialValues] = useState(
    () => (draftValues as ManualFormValues | undefined) ?? EMPTY_FORM,
  );
  const [name, setName] = useState(initialValues.name);
  const [portion, setPortion] = useState(initialValues.portion);
  const [nutrition, setNutrition] = useState(initialValues.nutrition);
  const inputs = useRef<Partial<Record<Field, MacroInputHandle | null>>>({});

  const reportDraft = useEffectEvent(() => {
    const values = [portion.amount, ...Object.values(nutrition)];
    const isEmpty = name === '' && values.every(value => value === undefined);
    onDraftChange({ form: isEmpty ? undefined : { name, portion, nutrition } });
  });
  useEffect(() => reportDraft(), [name, portion, nutrition]);

  function handleChange(field: Field, text?: string) {
    const value = toNumber(text);
    if (field === 'amount') setPortion(last => ({ ...last, amount: value }));
    else setNutrition(last => ({ ...last, [field]: value }));
  }

  function setDisplayMode(displayMode: MealDisplayMode) {
    const next = convertPortion(portion, displayMode, isMetric);
    setPortion(next);
    if (next !== portion && next.amount) inputs.current.amount?.setValue(String(next.amount));
  }

  // Memoized by the React compiler, so that typing doesn't re-render the other inputs.
  function getFieldProps(field: Field) {
    const next = FIELDS[FIELDS.indexOf(field) + 1];
    return {
      initialValue:
        field === 'amount' ? initialValues.portion.amount : initialValues.nutrition[field],
      ref: (input: MacroInputHandle | null) => void (inputs.current[field] = input),
      onChangeValue: (text?: string) => handleChange(field, text),
      onNext: next && (() => inputs.current[next]?.focus()),
    };
  }

  return {
    isMetric,
    name,
    setName,
    displayMode: portion.mode,
    setDisplayMode,
    focus: (field: Field) => inputs.current[field]?.focus(),
    getFieldProps,
    isComplete:
      name !== '' &&
      !!portion.amount &&
      NUTRITION_KEYS.every(nutrient => nutrition[nutrient] !== undefined),
    hasError: () => FIELDS.some(field => inputs.current[field]?.hasError),
    toMeal: () => toManualMeal({ name, portion, nutrition, isMetric, selectedDate }),
  };
}

export type ManualForm = ReturnType<typeof useManualForm>;
