import { convertUnits } from '@/app/state/formulas/convertUnits';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';

export enum OnboardingWheelPickerMode {
  height = 'height',
  weight = 'weight',
  number = 'number',
}

const same = (value: number) => value;

const METRIC = {
  [OnboardingWheelPickerMode.number]: { unitKey: undefined, isFractional: false },
  [OnboardingWheelPickerMode.height]: { unitKey: 'measures.cm', isFractional: false },
  [OnboardingWheelPickerMode.weight]: { unitKey: 'measures.kg', isFractional: true },
} as const;

const IMPERIAL = {
  [OnboardingWheelPickerMode.number]: undefined,
  [OnboardingWheelPickerMode.height]: {
    unitKey: 'measures.ft',
    isFractional: true,
    toShown: (cm: number) => convertUnits(cm, 'cm', 'ft'),
    toStored: (feet: number) => convertUnits(feet, 'ft', 'cm'),
    roundMax: Math.ceil,
  },
  [OnboardingWheelPickerMode.weight]: {
    unitKey: 'measures.lb',
    isFractional: true,
    toShown: (kg: number) => convertUnits(kg, 'kg', 'lb'),
    toStored: (pounds: number) => convertUnits(pounds, 'lb', 'kg'),
    roundMax: Math.floor,
  },
} as const;

interface WheelRange {
  mode: OnboardingWheelPickerMode;
  units?: OnboardingUnits;
  minValue: number;
  maxValue: number;
  value: number;
}

/** What the wheel offers and shows of a stored value, in the person's units. */
export function getWheel({ mode, units, minValue, maxValue, value }: WheelRange) {
  const imperial = units === OnboardingUnits.imperial ? IMPERIAL[mode] : undefined;
  const { toShown = same, toStored = same, roundMax = same } = imperial ?? {};
  const min = Math.ceil(toShown(minValue));
  const max = roundMax(toShown(maxValue));
  const shown = toShown(value);
  return {
    ...(imperial ?? METRIC[mode]),
    toStored,
    min,
    max,
    // The tenths go on above the last whole number.
    initial: shown < min ? min : Math.trunc(shown) > max ? max : shown,
  };
}
