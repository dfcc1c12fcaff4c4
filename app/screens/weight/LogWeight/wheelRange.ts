import { convertUnits } from '@/app/state/formulas/convertUnits';
import { WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers/bodyLimits';

/** How far a weight moves in a month, at most. */
const REACH = 10;

interface WheelRangeOptions {
  /** What the wheel opens at, in the person's unit. */
  reading: number;
  isMetric: boolean;
  /** In kilograms: the wheel offers only what lies around it. */
  expected?: number;
}

/** The whole numbers at the ends of the wheel, which always has the weight that it opens at. */
export function getWheelRange({ reading, isMetric, expected }: WheelRangeOptions) {
  const ends =
    expected === undefined ? [WEIGHT_MIN, WEIGHT_MAX] : [expected - REACH, expected + REACH];
  const [min = 0, max = 0] = ends.map(end =>
    Math.round(isMetric ? end : convertUnits(end, 'kg', 'lb')),
  );
  return {
    minValue: Math.min(min, Math.floor(reading)),
    maxValue: Math.max(max, Math.floor(reading)),
  };
}
