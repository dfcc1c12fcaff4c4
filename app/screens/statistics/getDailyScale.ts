import { type ChartScale } from '@/app/ui/charts';

export interface DailyAxis {
  /** The top while no day is higher. */
  minTop: number;
  /** Higher tops are whole numbers of it. */
  topInterval: number;
  /** Between the rules, as long as the top is no higher than `until`. */
  step: number;
  maxTopForStep: number;
}

const RULES = 5;

/** Leaves room above the highest day, except at the floor. */
export function getDailyScale(
  values: number[],
  { minTop, topInterval, step, maxTopForStep }: DailyAxis,
): ChartScale {
  const highest = Math.max(minTop, ...values);
  const top = highest === minTop ? minTop : (Math.floor(highest / topInterval) + 1) * topInterval;
  const roundTo = topInterval / 6;
  return {
    bottom: 0,
    top,
    step: top <= maxTopForStep ? step : Math.ceil(top / RULES / roundTo) * roundTo,
  };
}
