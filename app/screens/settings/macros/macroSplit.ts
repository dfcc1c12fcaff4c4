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

/** The day's energy while it is being divided up. */
interface MacroSplit {
  /** Kilocalories. It follows the grams that are turned, and never the percentages. */
  goal: number;
  grams: Macronutrients;
  /** As the wheels show them. */
  percents: Macronutrients;
  /** What the person has turned last; an untouched split is saved as it was. */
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

/** What the other two leave of the goal at most, in grams. */
export const getMaxGrams = (goal: number): Macronutrients =>
  mapMacros(key =>
    Math.max(
      MIN_GRAMS[key],
      Math.floor((goal - sum(MIN_ENERGY) + MIN_ENERGY[key]) / KCAL_PER_GRAM[key]),
    ),
  );

/** The same in percent, with the least that each may have. */
export function getPercentRange(goal: number, key: MacroKey): [from: number, to: number] {
  const min = mapMacros(other => gramsToPercent(MIN_GRAMS[other], other, goal));
  return [min[key], Math.max(min[key], 100 - sum(min) + min[key])];
}

/** As far as whole grams stray from the energy that they stand for. */
const ROUNDING = sum(KCAL_PER_GRAM) / 2;

/** What the grams are of the goal. The shares of a whole add up to 100, where plain rounding may not. */
export function getPercents(goal: number, grams: Macronutrients): Macronutrients {
  const percents = mapMacros(key => gramsToPercent(grams[key], key, goal));
  const rest = 100 - sum(percents);
  if (rest === 0 || Math.abs(sum(toEnergy(grams)) - goal) > ROUNDING) return percents;

  const step = Math.sign(rest);
  const getError = (key: MacroKey) =>
    ((grams[key] * KCAL_PER_GRAM[key]) / goal) * 100 - percents[key];
  const [nearest] = MACRO_KEYS.filter(
    key => percents[key] + step >= gramsToPercent(MIN_GRAMS[key], key, goal),
  ).sort((one, other) => step * (getError(other) - getError(one)));
  return nearest ? { ...percents, [nearest]: percents[nearest] + rest } : percents;
}

/** A stored split that has become too small or too large is brought into its bounds. */
export function createSplit(goal: number, stored: Macronutrients): MacroSplit {
  const max = getMaxGrams(goal);
  const grams = mapMacros(key => Math.min(Math.max(stored[key], MIN_GRAMS[key]), max[key]));
  const isKept = MACRO_KEYS.every(key => grams[key] === stored[key]);
  const percents = getPercents(goal, grams);
  return { goal, grams, percents, lastEdited: isKept ? undefined : 'percents' };
}

/** How much of the goal is given out. */
export const getTotalPercent = ({ percents }: MacroSplit): number => sum(percents);

/** The goal that the split leads to. */
export const getTotalKcal = ({ goal, grams, lastEdited }: MacroSplit): number =>
  lastEdited === 'grams' ? sum(toEnergy(grams)) : goal;

export function setPercent(split: MacroSplit, key: MacroKey, percent: number): MacroSplit {
  const grams = { ...split.grams, [key]: percentToGrams(percent, key, split.goal) };
  const percents = { ...split.percents, [key]: percent };
  return { ...split, grams, percents, lastEdited: 'percents' };
}

/** The goal stays when the new one would be too low for the person's health. */
function withGrams({ goal }: MacroSplit, grams: Macronutrients, minKcal: number): MacroSplit {
  const total = sum(toEnergy(grams));
  const newGoal = total > minKcal ? total : goal;
  return { goal: newGoal, grams, percents: getPercents(newGoal, grams), lastEdited: 'grams' };
}

export const setGrams = (split: MacroSplit, key: MacroKey, grams: number, minKcal: number) =>
  withGrams(split, { ...split.grams, [key]: grams }, minKcal);

/** Percentages that don't make a whole become a new goal when they are looked at as grams. */
export function switchToGrams(split: MacroSplit, minKcal: number): MacroSplit {
  if (split.lastEdited !== 'percents' || getTotalPercent(split) === 100) return split;
  const grams = mapMacros(key => percentToGrams(split.percents[key], key, split.goal));
  return withGrams(split, grams, minKcal);
}

/** The shares to store, so that they lead to the same grams again. */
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
