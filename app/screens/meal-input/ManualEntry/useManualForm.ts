import { useRef, useState } from 'react';
import { type MealDisplayMode } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { FIGURES, type MacroInputHandle } from '@/app/ui/fields';
import { EMPTY_PORTION, recount } from './portion';
import { type Nutrition, toManualMeal } from './toManualMeal';

const FIELDS = ['amount', ...FIGURES] as const;

type Field = (typeof FIELDS)[number];

const toNumber = (text?: string) => (text === undefined ? undefined : Number(text));

/** What has been typed so far, and the way from one field to the next. */
export function useManualForm(selectedDate?: string) {
  const isMetric = useAppSelector(state => Selectors.UserProperties.getState(state).isMetric);
  const [name, setName] = useState('');
  const [portion, setPortion] = useState(EMPTY_PORTION);
  const [nutrition, setNutrition] = useState<Nutrition>({});
  const inputs = useRef<Partial<Record<Field, MacroInputHandle | null>>>({});

  function change(field: Field, text?: string) {
    const value = toNumber(text);
    if (field === 'amount') setPortion(last => ({ ...last, amount: value }));
    else setNutrition(last => ({ ...last, [field]: value }));
  }

  function countBy(mode: MealDisplayMode) {
    const next = recount(portion, mode, isMetric);
    setPortion(next);
    if (next !== portion && next.amount) inputs.current.amount?.setValue(String(next.amount));
  }

  // Stays the same, so that a letter typed into one field leaves the others alone.
  function getFieldProps(field: Field) {
    const next = FIELDS[FIELDS.indexOf(field) + 1];
    return {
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
      name !== '' && !!portion.amount && FIGURES.every(figure => nutrition[figure] !== undefined),
    hasError: () => FIELDS.some(field => inputs.current[field]?.hasError),
    toMeal: () => toManualMeal({ name, portion, nutrition, isMetric, selectedDate }),
  };
}

export type ManualForm = ReturnType<typeof useManualForm>;
