import { type Macronutrients } from '@/app/state/formulas/nutritionFormulas';
import { type DietShares } from '@/app/state/userProperties/types';
import {
  gramsToPercent,
  KCAL_PER_GRAM,
  MACRO_KEYS,
  type MacroKey,
  MIN_GRAMS,
  percentToGrams,
} from './macroUnits';

/** The macronutrients while they are being edited. */
interface MacroSplit {
  /** In kcal. Changes with the grams, but not with the percentages. */
  goal: number;
  grams: Macronutrients;
  /** The values shown in the wheels. */
  percents: Macronutrients;
  /** Undefined while nothing has changed, in which case the stored shares are kept. */
  lastEdited?: 'percents' | 'grams';
}

const mapMacros = (toValue: (key: MacroKey) => number): Macronutrients => ({
  carbs: toValue('carbs'),
  protein: toValue('protein'),
  fat: toValue('fat'),
});

const sum = (values: Macronutrients) => MACRO_KEYS.reduce((total, key) => total + values[key], 0);

const toEnergy = (grams: Macronutrients) => mapMacros(key => grams[key] * KCAL_PER_GRAM[key]);

const MIN_ENERGY = toEnergy(MIN_GRAMS);

/** Maximum grams that leave the minimum for the other two macronutrients. */
export const getMaxGrams = (goal: number): Macronutrients =>
  mapMacros(key =>
    Math.max(
      MIN_GRAMS[key],
      Math.floor((goal - sum(MIN_ENERGY) + MIN_ENERGY[key]) / KCAL_PER_GRAM[key]),
    ),
  );

/** Range in percent that leaves the minimum for the other two macronutrients. */
export function getPercentRange(goal: number, key: MacroKey): [from: number, to: number] {
  const min = mapMacros(other => gramsToPercent(MIN_GRAMS[other], other, goal));
  return [min[key], Math.max(min[key], 100 - sum(min) + min[key])];
}

/** Maximum difference in kcal caused by rounding to whole grams. */
const MAX_ROUNDING_ERROR = sum(KCAL_PER_GRAM) / 2;

/**
 * Returns rounded percentages. If the grams match the goal, they add up to 100: the remainder is
 * added to the one with the largest rounding error.
 */
export function getPercents(goal: number, grams: Macronutrients): Macronutrients {
  const percents = mapMacros(key => gramsToPercent(grams[key], key, goal));
  const remainder = 100 - sum(percents);
  if (remainder === 0 || Math.abs(sum(toEnergy(grams)) - goal) > MAX_ROUNDING_ERROR)
    return percents;

  const step = Math.sign(remainder);
  const getError = (key: MacroKey) =>
    ((grams[key] * KCAL_PER_GRAM[key]) / goal) * 100 - percents[key];
  const [adjustedKey] = MACRO_KEYS.filter(
    key => percents[key] + step >= gramsToPercent(MIN_GRAMS[key], key, goal),
  ).sort((one, other) => step * (getError(other) - getError(one)));
  return adjustedKey ? { ...percents, [adjustedKey]: percents[adjustedKey] + remainder } : percents;
}

/** Limits the stored grams to the valid range. */
export function createSplit(goal: number, stored: Macronutrients): MacroSplit {
  const max = getMaxGrams(goal);
  const grams = mapMacros(key => Math.min(Math.max(stored[key], MIN_GRAMS[key]), max[key]));
  const isUnchanged = MACRO_KEYS.every(key => grams[key] === stored[key]);
  const percents = getPercents(goal, grams);
  return { goal, grams, percents, lastEdited: isUnchanged ? undefined : 'percents' };
}

export const getTotalPercent = ({ percents }: MacroSplit): number => sum(percents);

/** Only differs from the goal if the grams don't exceed the healthy minimum of calories. */
export const getTotalKcal = ({ goal, grams, lastEdited }: MacroSplit): number =>
  lastEdited === 'grams' ? sum(toEnergy(grams)) : goal;

export function setPercent(split: MacroSplit, key: MacroKey, percent: number): MacroSplit {
  const grams = { ...split.grams, [key]: percentToGrams(percent, key, split.goal) };
  const percents = { ...split.percents, [key]: percent };
  return { ...split, grams, percents, lastEdited: 'percents' };
}

/** Keeps the goal if the new one wouldn't exceed the healthy minimum. */
function withGrams({ goal }: MacroSplit, grams: Macronutrients, minKcal: number): MacroSplit {
  const total = sum(toEnergy(grams));
  const newGoal = total > minKcal ? total : goal;
  return { goal: newGoal, grams, percents: getPercents(newGoal, grams), lastEdited: 'grams' };
}

export const setGrams = (split: MacroSplit, key: MacroKey, grams: number, minKcal: number) =>
  withGrams(split, { ...split.grams, [key]: grams }, minKcal);

/** Percentages that don't add up to 100 result in a new goal. */
export function switchToGrams(split: MacroSplit, minKcal: number): MacroSplit {
  if (split.lastEdited !== 'percents' || getTotalPercent(split) === 100) return split;
  const grams = mapMacros(key => percentToGrams(split.percents[key], key, split.goal));
  return withGrams(split, grams, minKcal);
}

/** Returns the shares to store, from which the same grams can be calculated. */
export function getShares(split: MacroSplit, stored: DietShares): DietShares {
  if (!split.lastEdited) return stored;
  const energy = toEnergy(split.grams);
  const { carbs, protein, fat } = mapMacros(key =>
    split.lastEdited === 'grams' || split.grams[key] === MIN_GRAMS[key]
      ? energy[key] / split.goal
      : split.percents[key] / 100,
  );
  return { c: carbs, p: protein, f: fat };
}
