import { type ChartScale } from '@/app/ui/charts';

const INTERVALS = 5;
const MARGIN = 2;

/** Fits all values and the target into five intervals, or the current weight if there are none. */
export function getWeightScale(
  values: readonly (number | undefined)[],
  target: number | undefined,
  currentWeight: number,
): ChartScale {
  const present = [...values, target].filter(value => value !== undefined);
  const shown = present.length > 0 ? present : [currentWeight];
  const top = Math.round(Math.max(...shown) + MARGIN);
  const bottom = Math.round(Math.min(...shown) - MARGIN);
  return { bottom, top, step: (top - bottom) / INTERVALS };
}
