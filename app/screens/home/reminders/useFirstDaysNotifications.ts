import {
  ExperimentId,
  PushesEasyTracking1371ExperimentGroups,
  PushesInsights1373ExperimentGroups,
  PushesWeightLoss1372ExperimentGroups,
} from '@/framework/experiments/appExperiments';
import { isAimInReach } from '@/app/state/formulas/nutritionFormulas';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { toGoalAnswers } from '@/app/state/userProperties/toGoalAnswers';
import {
  ExperimentalFeaturesPushPrefix,
  selectExperimentalFeatures,
} from './selectExperimentalFeatures';
import { selectFeatures } from './selectFeatures';
import { useIsInTestGroup } from './useIsInTestGroup';

const { easyTracking, weightLoss, insights } = ExperimentalFeaturesPushPrefix;

/** The one series of the first days that this install gets; the others aren't even planned. */
export function useFirstDaysNotifications() {
  const triesEasyTracking = useIsInTestGroup(
    ExperimentId.pushesEasyTracking1371,
    PushesEasyTracking1371ExperimentGroups.test,
  );
  const triesWeightLoss = useIsInTestGroup(
    ExperimentId.pushesWeightLoss1372,
    PushesWeightLoss1372ExperimentGroups.test,
  );
  const triesInsights = useIsInTestGroup(
    ExperimentId.pushesInsights1373,
    PushesInsights1373ExperimentGroups.test,
  );

  const mayHearOfWeight = useAppSelector(state => {
    const aim = toGoalAnswers(Selectors.UserProperties.getState(state));
    return !!aim.targetWeight && isAimInReach(aim) && Selectors.Global.selectMayLose(state);
  });

  const tried =
    (triesEasyTracking && easyTracking) ||
    (triesWeightLoss && weightLoss) ||
    (triesInsights && insights);
  // Each text of that series names the weight to reach.
  const isUsual = !tried || (tried === weightLoss && !mayHearOfWeight);
  return useAppSelector(state =>
    isUsual ? selectFeatures(state) : selectExperimentalFeatures(state, tried),
  );
}
