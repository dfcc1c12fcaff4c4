import { type ChartScale } from '@/app/ui/charts';

const BANDS = 5;
const MARGIN = 2;

/** Holds all values and the target, or the current weight where there are none, in five bands. */
export function getWeightScale(
  values: readonly (number | undefined)[],
  target: number | undefined,
  currentWeight: number,
): ChartScale {
  const present = [...values, target].filter(value => value !== undefined);
  const shown = present.length > 0 ? present : [currentWeight];
  const top = Math.round(Math.max(...shown) + MARGIN);
  const bottom = Math.round(Math.min(...shown) - MARGIN);
  return { bottom, top, step: (top - bottom) / BANDS };
}
