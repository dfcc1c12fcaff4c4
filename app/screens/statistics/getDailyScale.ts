import { type ChartScale } from '@/app/ui/charts';

export interface DailyAxis {
  /** The top while no day is higher. */
  floor: number;
  /** Between the rules, as long as the top is no higher than `until`. */
  step: number;
  until: number;
}

/** Higher tops are whole numbers of it. */
const BAND = 600;
const RULES = 5;

/** Leaves room above the highest day, except at the floor. */
export function getDailyScale(values: number[], { floor, step, until }: DailyAxis): ChartScale {
  const highest = Math.max(floor, ...values);
  const top = highest === floor ? floor : (Math.floor(highest / BAND) + 1) * BAND;
  return { bottom: 0, top, step: top <= until ? step : Math.ceil(top / RULES / 100) * 100 };
}
