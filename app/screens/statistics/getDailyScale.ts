import { type ChartScale } from '@/app/ui/charts';

export interface DailyAxis {
  /** The top of the axis unless a value exceeds it. */
  minTop: number;
  /** Higher tops are multiples of this. */
  topInterval: number;
  /** Distance between grid lines while the top doesn't exceed `maxTopForStep`. */
  step: number;
  maxTopForStep: number;
}

const GRID_LINES = 5;

/** Leaves space above the highest value, unless that is `minTop` or less. */
export function getDailyScale(
  values: number[],
  { minTop, topInterval, step, maxTopForStep }: DailyAxis,
): ChartScale {
  const highest = Math.max(minTop, ...values);
  const top = highest === minTop ? minTop : (Math.floor(highest / topInterval) + 1) * topInterval;
  // 100 kcal or 100 ml, so that the axis has round numbers.
  const stepInterval = topInterval / 6;
  return {
    bottom: 0,
    top,
    step: top <= maxTopForStep ? step : Math.ceil(top / GRID_LINES / stepInterval) * stepInterval,
  };
}
