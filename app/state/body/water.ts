import {
  createEntityAdapter,
  createSlice,
  type EntityState,
  type PayloadAction,
} from '@reduxjs/toolkit';
import { type ConfigType } from 'dayjs';
import { oldestFirst } from '@/app/state/byDate';
import { toDayKey } from '@/app/state/dates';
import { toFiniteNumber } from '@/app/state/formulas/macros';
import { newId } from '@/app/state/newId';
import { generateTestingData } from './generateTestingData';
import { GOAL_WATER, type WaterDay, type WaterEntry } from './types';
import { makeWaterDay, recalculateWaterDay } from './waterDay';

export const waterAdapter = createEntityAdapter<WaterDay, string>({
  selectId: day => day.date,
  sortComparer: oldestFirst,
});

export const water = createSlice({
  name: 'water',
  initialState: waterAdapter.getInitialState(),
  reducers: {
    addWater: {
      prepare: ({ date, waterItem }: { date: string; waterItem: Omit<WaterEntry, 'id'> }) => ({
        payload: {
          date,
          waterItem: { ...waterItem, volume: toFiniteNumber(waterItem.volume), id: newId() },
        },
      }),
      reducer(
        state,
        { payload: { date, waterItem } }: PayloadAction<{ date: string; waterItem: WaterEntry }>,
      ) {
        const day = state.entities[date];
        if (!day) return void waterAdapter.addOne(state, makeWaterDay(date, [waterItem]));
        state.entities[date] = recalculateWaterDay({ ...day, items: [...day.items, waterItem] });
      },
    },
    removeWater(
      state,
      { payload: { date, waterId } }: PayloadAction<{ date: string; waterId: string }>,
    ) {
      const day = state.entities[date];
      if (!day) return;
      const items = day.items.filter(item => item.id !== waterId);
      state.entities[date] = recalculateWaterDay({ ...day, items });
    },
    /** Adds random drinks for the last two weeks, for developers. */
    setTestingData: {
      prepare: () => ({ payload: generateTestingData() }),
      reducer: waterAdapter.setMany,
    },
  },
});

/** For days without a record. */
const EMPTY_DAY: Omit<WaterDay, 'date'> = { volumeGoal: GOAL_WATER, totalVolume: 0, items: [] };

export type WithWater = { water: EntityState<WaterDay, string> };

export const waterSelectors = {
  ...waterAdapter.getSelectors((state: WithWater) => state.water),
  selectByDay: (state: WithWater, date: ConfigType): Omit<WaterDay, 'date'> =>
    state.water.entities[toDayKey(date)] ?? EMPTY_DAY,
};
