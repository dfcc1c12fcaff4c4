import { GOAL_WATER, type WaterDay, type WaterEntry } from './types';

export const calcWaterTotal = (items: Pick<WaterEntry, 'volume'>[]): number =>
  items.reduce((total, { volume }) => total + volume, 0);

/** Recalculates the total after the drinks have changed. */
export const recountWaterDay = (day: WaterDay): WaterDay => ({
  ...day,
  totalVolume: calcWaterTotal(day.items),
});

export const makeWaterDay = (date: string, items: WaterEntry[]): WaterDay =>
  recountWaterDay({ date, volumeGoal: GOAL_WATER, totalVolume: 0, items });
