import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';

export interface ExperimentMembership {
  id: string;
  group: string;
  /** The remote config value that last determined the group. */
  lastRemoteConfigValue?: string;
}

export const abTestingAdapter = createEntityAdapter<ExperimentMembership>();

/** Ignores `clearAllData`, so that users keep their groups when they start over. */
export const abTesting = createSlice({
  name: 'abTesting',
  initialState: abTestingAdapter.getInitialState(),
  reducers: {
    upsertOne: abTestingAdapter.upsertOne,
    updateOne: abTestingAdapter.updateOne,
    removeOne: abTestingAdapter.removeOne,
    removeAll: abTestingAdapter.removeAll,
  },
});

type WithMemberships = { abTesting: EntityState<ExperimentMembership, string> };

export const adapterSelectors = abTestingAdapter.getSelectors(
  (state: WithMemberships) => state.abTesting,
);
