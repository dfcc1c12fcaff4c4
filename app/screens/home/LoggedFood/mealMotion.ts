import { makeMutable, type SharedValue } from 'react-native-reanimated';
import { type MealRecord } from '@/app/state/meals/types';

export interface MealMotion {
  /** How far the row is pulled aside, in points. */
  pulled: SharedValue<number>;
  /** From 0 to 1, how far a deleted row has folded up. */
  collapse: SharedValue<number>;
}

const motions = new WeakMap<MealRecord, MealMotion>();

/** Belongs to the meal, since its row comes and goes with the scroll. */
export function getMealMotion(meal: MealRecord): MealMotion {
  const known = motions.get(meal);
  if (known) return known;
  const motion = { pulled: makeMutable(0), collapse: makeMutable(0) };
  motions.set(meal, motion);
  return motion;
}
