import { convertUnits } from '@/app/state/formulas/convertUnits';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';

export enum OnboardingWheelPickerMode {
  height = 'height',
  weight = 'weight',
  number = 'number',
}

const identity = (value: number) => value;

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
    fromStored: (cm: number) => convertUnits(cm, 'cm', 'ft'),
    toStored: (feet: number) => convertUnits(feet, 'ft', 'cm'),
    roundMax: Math.ceil,
  },
  [OnboardingWheelPickerMode.weight]: {
    unitKey: 'measures.lb',
    isFractional: true,
    fromStored: (kg: number) => convertUnits(kg, 'kg', 'lb'),
    toStored: (pounds: number) => convertUnits(pounds, 'lb', 'kg'),
    roundMax: Math.floor,
  },
} as const;

interface WheelRange {
  mode: OnboardingWheelPickerMode;
  units?: OnboardingUnits;
  minValue: number;
  maxValue: number;
  /** Exclusive limits. */
  above?: number;
  below?: number;
  value: number;
}

/** Converts a stored value and its limits to the range of a wheel in the user's units. */
export function getWheelConfig({
  mode,
  units,
  minValue,
  maxValue,
  above,
  below,
  value,
}: WheelRange) {
  const imperial = units === OnboardingUnits.imperial ? IMPERIAL[mode] : undefined;
  const { fromStored = identity, toStored = identity, roundMax = identity } = imperial ?? {};
  // Removes floating-point errors of the conversion.
  const toDisplayed = (stored: number) => Number(fromStored(stored).toFixed(6));
  const lowestLimit = Math.ceil(toDisplayed(minValue));
  const highestLimit = roundMax(toDisplayed(maxValue));
  const displayed = toDisplayed(value);
  // The last whole number must be valid with any decimal: below 75.4, it is 74.
  const highest =
    below === undefined ? highestLimit : Math.min(highestLimit, Math.floor(toDisplayed(below)) - 1);
  const min =
    above === undefined
      ? Math.min(lowestLimit, highest)
      : Math.max(lowestLimit, Math.floor(toDisplayed(above)) + 1);
  const max = Math.max(min, highest);
  const initial = displayed < min ? min : Math.trunc(displayed) > max ? max : displayed;
  return {
    ...(imperial ?? METRIC[mode]),
    toStored,
    min,
    max,
    initial,
    /** Initial answer. Exact, even if the wheel shows it rounded (170 cm as 5.5 ft). */
    answer: initial === displayed ? value : toStored(initial),
  };
}
