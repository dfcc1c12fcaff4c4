import { type ChartScale } from '@/app/ui/charts';

const INTERVALS = 5;
const MARGIN = 2;

/** Fits all values and the target into five intervals, or the current weight if there are none. */
export function getWeightScale(
  values: readonly (number | undefined)[],
  target: number | undefined,
  currentWeight: number,
): ChartScale {
  const definedValues = [...values, target].filter(value => value !== undefined);
  const visibleValues = definedValues.length > 0 ? definedValues : [currentWeight];
  const top = Math.round(Math.max(...visibleValues) + MARGIN);
  const bottom = Math.round(Math.min(...visibleValues) - MARGIN);
  return { bottom, top, step: (top - bottom) / INTERVALS };
}
