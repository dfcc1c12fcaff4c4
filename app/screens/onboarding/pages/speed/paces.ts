/*
 * Defines the limits, ratings and display values for weekly weight changes. Paces are kept in
 * kilograms and converted just for display. The functions marked as worklets can also run on the
 * UI thread, for example during a gesture.
 */
import { round } from '@/app/state/formulas/MathUtils';
import { WeightDirection } from '@/app/state/formulas/weightDirection';

/** In kilograms per week. */
export const SLOWEST = 0.1;

const FASTEST = {
  [WeightDirection.gain]: 0.8,
  [WeightDirection.keep]: 1.5,
  [WeightDirection.lose]: 1.5,
};

export const getFastestPace = (direction: WeightDirection) => FASTEST[direction];

/** Kilograms in the note: a range of speeds, or the usual fluctuation within a week. */
export const NOTE_RANGES = {
  [WeightDirection.gain]: [0.6, 0.8],
  [WeightDirection.keep]: [2, 3],
  [WeightDirection.lose]: [0.5, 1],
} as const;

export type PaceRating = 'slow' | 'recommended' | 'dangerous' | 'optimal' | 'fast';

/**
 * Rounds to the one decimal that is displayed, so a rating matches the number beside it.
 */
const roundPace = (pace: number) => {
  'worklet';
  return round(pace, 1);
};

export function getPaceRating(pace: number, isGain: boolean): PaceRating {
  'worklet';
  // Rounding comes before the comparison: a gain of 0.58 counts as 0.6 and is `fast`, not
  // `optimal`.
  const rounded = roundPace(pace);
  if (isGain) return rounded < 0.3 ? 'slow' : rounded < 0.6 ? 'optimal' : 'fast';
  return rounded < 0.4 ? 'slow' : rounded < 1.1 ? 'recommended' : 'dangerous';
}

/**
 * Expects `fastest` to be at least `SLOWEST`; otherwise the result is `fastest`.
 */
export const clampPace = (pace: number, fastest: number) => {
  'worklet';
  return Math.min(Math.max(pace, SLOWEST), fastest);
};

const POUNDS_PER_KILOGRAM = 2.2;

export function getDisplayPace(pace: number, isMetric: boolean): number {
  'worklet';
  // Converts before rounding: 0.5 kilograms become 1.1 pounds.
  return round(isMetric ? pace : pace * POUNDS_PER_KILOGRAM, 1);
}
