import {
  createEntityAdapter,
  createSelector,
  createSlice,
  type EntityState,
} from '@reduxjs/toolkit';
import { newestFirst } from '@/app/state/byDate';
import { toDayKey } from '@/app/state/dates';
import { chartBurnedCalories, findDayRecords, memoizeByDay, sumCalories } from './dayRecords';
import { type PhysicalActivity } from './types';
import { createUpsertManySorted } from './createUpsertManySorted';

export const activitiesAdapter = createEntityAdapter<PhysicalActivity>({
  sortComparer: newestFirst,
});

export const physicalActivities = createSlice({
  name: 'physicalActivities',
  initialState: activitiesAdapter.getInitialState(),
  reducers: {
    addOne: activitiesAdapter.addOne,
    upsertOne: activitiesAdapter.upsertOne,
    upsertMany: createUpsertManySorted<PhysicalActivity>(activity => activity.id),
    updateOne: activitiesAdapter.updateOne,
    removeOne: activitiesAdapter.removeOne,
    removeAll: activitiesAdapter.removeAll,
  },
});

export type WithPhysicalActivities = { physicalActivities: EntityState<PhysicalActivity, string> };

const selectors = activitiesAdapter.getSelectors(
  (state: WithPhysicalActivities) => state.physicalActivities,
);

const summarize = memoizeByDay((records: PhysicalActivity[]) => ({
  activities: records,
  totalCaloriesBurned: Math.round(sumCalories(records)),
}));

export const physicalActivitiesSelectors = {
  ...selectors,
  selectActivitiesByDate(state: WithPhysicalActivities, date: string) {
    const day = toDayKey(date);
    return summarize(findDayRecords(state.physicalActivities, day), day);
  },
  selectChartData: createSelector(
    [
      (state: WithPhysicalActivities) => state.physicalActivities,
      (_: WithPhysicalActivities, days: readonly string[]) => days,
    ],
    chartBurnedCalories,
  ),
};
