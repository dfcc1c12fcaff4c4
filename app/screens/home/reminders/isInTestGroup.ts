import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { type ExperimentId } from '@/framework/experiments/appExperiments';
import { FETCH_SUCCESS } from '@/framework/remoteConfig/RemoteConfig';

/** Whether this install is in the test group. Always false until the remote config has loaded. */
export const isInTestGroup = (state: RootState, id: ExperimentId, testGroup: string): boolean =>
  Selectors.PbNonPersistentSelectors.getState(state).remoteConfigFetchingStatus === FETCH_SUCCESS &&
  Selectors.ABTesting.selectById(state, id)?.group === testGroup;
