import { useEffect } from 'react';
import { ABTesting } from '@/framework/experiments/ABTesting';
import {
  ExperimentId,
  MEAL_PLAN_1416_EXPERIMENT_CONFIG,
  MealPlan1416ExperimentGroups,
} from '@/framework/experiments/appExperiments';
import { FETCH_SUCCESS } from '@/framework/remoteConfig/RemoteConfig';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';

const { mealPlan1416 } = ExperimentId;

function startExperiment() {
  const value = ABTesting.getRemoteExperimentValue(mealPlan1416).trim().toLowerCase();
  const isEnabled = !['', 'false', '0'].includes(value);
  if (isEnabled && !ABTesting.getUserGroupForExperiment(mealPlan1416)) {
    ABTesting.startIfUserMeetsConditions(MEAL_PLAN_1416_EXPERIMENT_CONFIG);
  }
}

/** Whether the user can use meal plans. New users may be assigned to the experiment. */
export function useMealPlanExperiment(): boolean {
  const { remoteConfigFetchingStatus } = useAppSelector(
    Selectors.PbNonPersistentSelectors.getState,
  );

  useEffect(() => {
    if (remoteConfigFetchingStatus === FETCH_SUCCESS) startExperiment();
  }, [remoteConfigFetchingStatus]);

  return useAppSelector(
    state =>
      Selectors.ABTesting.selectById(state, mealPlan1416)?.group ===
      MealPlan1416ExperimentGroups.test,
  );
}
