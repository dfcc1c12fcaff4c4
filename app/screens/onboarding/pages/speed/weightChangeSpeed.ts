import { round } from '@/app/state/formulas/MathUtils';
import { WeightDirection } from '@/app/state/formulas/weightDirection';

/** In kilograms per week. */
export const MIN_SPEED = 0.1;

const MAX_SPEEDS = {
  [WeightDirection.gain]: 0.8,
  [WeightDirection.keep]: 1.5,
  [WeightDirection.lose]: 1.5,
};

export const getMaxSpeed = (direction: WeightDirection) => MAX_SPEEDS[direction];

/** Kilograms in the note: a range of speeds, or the usual fluctuation within a week. */
export const NOTE_RANGES = {
  [WeightDirection.gain]: [0.6, 0.8],
  [WeightDirection.keep]: [2, 3],
  [WeightDirection.lose]: [0.5, 1],
} as const;

export type SpeedRating = 'slow' | 'recommended' | 'dangerous' | 'optimal' | 'fast';

const roundSpeed = (speed: number) => {
  'worklet';
  return round(speed, 1);
};

export function getSpeedRating(speed: number, isGain: boolean): SpeedRating {
  'worklet';
  const rounded = roundSpeed(speed);
  if (isGain) return rounded < 0.3 ? 'slow' : rounded < 0.6 ? 'optimal' : 'fast';
  return rounded < 0.4 ? 'slow' : rounded < 1.1 ? 'recommended' : 'dangerous';
}

export const clampSpeed = (speed: number, maxSpeed: number) => {
  'worklet';
  return Math.min(Math.max(speed, MIN_SPEED), maxSpeed);
};

/** Precise enough for one decimal. */
const POUNDS_PER_KILOGRAM = 2.2;

export function toDisplaySpeed(speed: number, isMetric: boolean): number {
  'worklet';
  return round(isMetric ? speed : speed * POUNDS_PER_KILOGRAM, 1);
}
