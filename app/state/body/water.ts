import {
  createEntityAdapter,
  createSlice,
  type EntityState,
  type PayloadAction,
} from '@reduxjs/toolkit';
import { type ConfigType } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { readableNumber } from '@/app/state/formulas/macros';
import { newId } from '@/app/state/newId';
import { clearAllData } from '@/framework/redux/GlobalActions';
import { generateTestingData } from './generateTestingData';
import { GOAL_WATER, type WaterDay, type WaterEntry } from './types';

const days = createEntityAdapter<WaterDay, string>({
  selectId: day => day.date,
  sortComparer: (a, b) => (a.date < b.date ? -1 : 1),
});

export const water = createSlice({
  name: 'water',
  initialState: days.getInitialState(),
  reducers: {
    addWater: {
      prepare: ({ date, waterItem }: { date: string; waterItem: Omit<WaterEntry, 'id'> }) => ({
        payload: {
          date,
          waterItem: { ...waterItem, volume: readableNumber(waterItem.volume), id: newId() },
        },
      }),
      reducer(
        state,
        { payload: { date, waterItem } }: PayloadAction<{ date: string; waterItem: WaterEntry }>,
      ) {
        const day = state.entities[date];
        if (day) {
          day.items.push(waterItem);
          day.totalVolume += waterItem.volume;
        } else {
          const totalVolume = waterItem.volume;
          days.addOne(state, { date, volumeGoal: GOAL_WATER, totalVolume, items: [waterItem] });
        }
      },
    },
    removeWater(
      state,
      { payload: { date, waterId } }: PayloadAction<{ date: string; waterId: string }>,
    ) {
      const day = state.entities[date];
      if (!day) return;
      day.items = day.items.filter(item => item.id !== waterId);
      // Taken away from the total, fluid ounces would leave less than nothing.
      day.totalVolume = day.items.reduce((total, item) => total + item.volume, 0);
    },
    /** Fills the last two weeks with made-up drinks, for developers. */
    setTestingData: {
      prepare: () => ({ payload: generateTestingData() }),
      reducer: days.setMany,
    },
  },
  extraReducers: builder => builder.addCase(clearAllData, () => days.getInitialState()),
});

export type WithWater = { water: EntityState<WaterDay, string> };

export const waterSelectors = {
  ...days.getSelectors((state: WithWater) => state.water),
  selectByDay: (state: WithWater, date: ConfigType): WaterDay | undefined =>
    state.water.entities[toDayKey(date)],
};
