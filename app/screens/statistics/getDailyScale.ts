import { type ChartScale } from '@/app/ui/charts';

export interface DailyAxis {
  /** The top while no day is higher. */
  floor: number;
  /** Higher tops are whole numbers of it. */
  band: number;
  /** Between the rules, as long as the top is no higher than `until`. */
  step: number;
  until: number;
}

const RULES = 5;

/** Leaves room above the highest day, except at the floor. */
export function getDailyScale(
  values: number[],
  { floor, band, step, until }: DailyAxis,
): ChartScale {
  const highest = Math.max(floor, ...values);
  const top = highest === floor ? floor : (Math.floor(highest / band) + 1) * band;
  const roundTo = band / 6;
  return { bottom: 0, top, step: top <= until ? step : Math.ceil(top / RULES / roundTo) * roundTo };
}
