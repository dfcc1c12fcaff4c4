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

const NOTHING: ManualFormValues = { name: '', portion: EMPTY_PORTION, nutrition: {} };

export interface ManualFormDraftProps {
  /** Draft of the form. */
  first: unknown;
  onDraftChange: (entered: { form?: ManualFormValues }) => void;
}

/** State of the form. Changes are saved as a draft. */
export function useManualForm(
  { first, onDraftChange }: ManualFormDraftProps,
  selectedDate?: string,
) {
  const isMetric = useAppSelector(state => Selectors.UserProperties.getState(state).isMetric);
  const [opened] = useState(() => (first as ManualFormValues | undefined) ?? NOTHING);
  const [name, setName] = useState(opened.name);
  const [portion, setPortion] = useState(opened.portion);
  const [nutrition, setNutrition] = useState(opened.nutrition);
  const inputs = useRef<Partial<Record<Field, MacroInputHandle | null>>>({});

  const tell = useEffectEvent(() => {
    const figures = [portion.amount, ...Object.values(nutrition)];
    const isEmpty = name === '' && figures.every(figure => figure === undefined);
    onDraftChange({ form: isEmpty ? undefined : { name, portion, nutrition } });
  });
  useEffect(() => tell(), [name, portion, nutrition]);

  function change(field: Field, text?: string) {
    const value = toNumber(text);
    if (field === 'amount') setPortion(last => ({ ...last, amount: value }));
    else setNutrition(last => ({ ...last, [field]: value }));
  }

  function countBy(mode: MealDisplayMode) {
    const next = convertPortion(portion, mode, isMetric);
    setPortion(next);
    if (next !== portion && next.amount) inputs.current.amount?.setValue(String(next.amount));
  }

  // Memoized by the React compiler, so that typing doesn't re-render the other inputs.
  function getFieldProps(field: Field) {
    const next = FIELDS[FIELDS.indexOf(field) + 1];
    return {
      initialValue: field === 'amount' ? opened.portion.amount : opened.nutrition[field],
      ref: (input: MacroInputHandle | null) => void (inputs.current[field] = input),
      onChangeValue: (text?: string) => change(field, text),
      onNext: next && (() => inputs.current[next]?.focus()),
    };
  }

  return {
    isMetric,
    name,
    setName,
    mode: portion.mode,
    countBy,
    focus: (field: Field) => inputs.current[field]?.focus(),
    getFieldProps,
    isComplete:
      name !== '' &&
      !!portion.amount &&
      NUTRITION_KEYS.every(figure => nutrition[figure] !== undefined),
    hasError: () => FIELDS.some(field => inputs.current[field]?.hasError),
    toMeal: () => toManualMeal({ name, portion, nutrition, isMetric, selectedDate }),
  };
}

export type ManualForm = ReturnType<typeof useManualForm>;
