import { GOAL_WATER, type WaterDay, type WaterEntry } from './types';

export const calcWaterTotal = (items: Pick<WaterEntry, 'volume'>[]): number =>
  items.reduce((total, { volume }) => total + volume, 0);

export const recalculateWaterDay = (day: WaterDay): WaterDay => ({
  ...day,
  totalVolume: calcWaterTotal(day.items),
});

export const makeWaterDay = (date: string, items: WaterEntry[]): WaterDay =>
  recalculateWaterDay({ date, volumeGoal: GOAL_WATER, totalVolume: 0, items });
