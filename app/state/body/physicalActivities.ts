import {
  createEntityAdapter,
  createSelector,
  createSlice,
  type EntityState,
} from '@reduxjs/toolkit';
import { newestFirst } from '@/app/state/byDate';
import { toDayKey } from '@/app/state/dates';
import { chartBurnedCalories, findDayRecords, rememberByDay, sumCalories } from './dayRecords';
import { type PhysicalActivity } from './types';
import { upsertDated } from './upsertDated';

export const activityRecords = createEntityAdapter<PhysicalActivity>({ sortComparer: newestFirst });

export const physicalActivities = createSlice({
  name: 'physicalActivities',
  initialState: activityRecords.getInitialState(),
  reducers: {
    addOne: activityRecords.addOne,
    upsertOne: activityRecords.upsertOne,
    upsertMany: upsertDated<PhysicalActivity>(activity => activity.id),
    updateOne: activityRecords.updateOne,
    removeOne: activityRecords.removeOne,
    removeAll: activityRecords.removeAll,
  },
});

export type WithPhysicalActivities = { physicalActivities: EntityState<PhysicalActivity, string> };

const selectors = activityRecords.getSelectors(
  (state: WithPhysicalActivities) => state.physicalActivities,
);

const summarise = rememberByDay((records: PhysicalActivity[]) => ({
  activities: records,
  totalCaloriesBurned: Math.round(sumCalories(records)),
}));

export const physicalActivitiesSelectors = {
  ...selectors,
  /** The day's activities, newest first, and what they burned together. */
  selectActivitiesByDate(state: WithPhysicalActivities, date: string) {
    const day = toDayKey(date);
    return summarise(findDayRecords(state.physicalActivities, day), day);
  },
  selectChartData: createSelector(
    [
      (state: WithPhysicalActivities) => state.physicalActivities,
      (_: WithPhysicalActivities, days: readonly string[]) => days,
    ],
    chartBurnedCalories,
  ),
};
