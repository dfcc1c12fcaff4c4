import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { type ExperimentId } from '@/framework/experiments/appExperiments';
import { FETCH_SUCCESS } from '@/framework/remoteConfig/RemoteConfig';

/** Whether this install tries something out. Nobody does before the remote configuration is here. */
export const isInTestGroup = (state: RootState, id: ExperimentId, testGroup: string): boolean =>
  Selectors.PbNonPersistentSelectors.getState(state).remoteConfigFetchingStatus === FETCH_SUCCESS &&
  Selectors.ABTesting.selectById(state, id)?.group === testGroup;
