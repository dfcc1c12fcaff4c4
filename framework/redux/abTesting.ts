import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';

export interface ExperimentMembership {
  /** The experiment's id. */
  id: string;
  group: string;
  /** The remote value that last decided this membership. */
  lastRemoteConfigValue?: string;
}

export const abTestingAdapter = createEntityAdapter<ExperimentMembership>();

/** Memberships outlive a clearing of all data: nobody changes groups by starting over. */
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
