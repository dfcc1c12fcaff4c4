import { GOAL_WATER, type WaterDay, type WaterEntry } from './types';

/** What the drinks come to, in millilitres. */
export const calcWaterTotal = (items: Pick<WaterEntry, 'volume'>[]): number =>
  items.reduce((total, { volume }) => total + volume, 0);

export const makeWaterDay = (date: string, items: WaterEntry[]): WaterDay => ({
  date,
  volumeGoal: GOAL_WATER,
  totalVolume: calcWaterTotal(items),
  items,
});
