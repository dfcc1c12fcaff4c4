import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type ExperimentId } from '@/framework/experiments/appExperiments';
import { FETCH_SUCCESS } from '@/framework/remoteConfig/RemoteConfig';

/** Whether this install tries something out. Nobody does before the remote configuration is here. */
export const useIsInTestGroup = (id: ExperimentId, testGroup: string): boolean =>
  useAppSelector(
    state =>
      Selectors.PbNonPersistentSelectors.getState(state).remoteConfigFetchingStatus ===
        FETCH_SUCCESS && Selectors.ABTesting.selectById(state, id)?.group === testGroup,
  );
