import {
  ExperimentId,
  PushesEasyTracking1371ExperimentGroups,
  PushesInsights1373ExperimentGroups,
  PushesWeightLoss1372ExperimentGroups,
} from '@/framework/experiments/appExperiments';
import { isWeightGoalReachable } from '@/app/state/formulas/nutritionFormulas';
import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { useAppSelector } from '@/app/state/store';
import { toCalorieGoalInput } from '@/app/state/userProperties/toCalorieGoalInput';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { isInTestGroup } from './isInTestGroup';
import {
  ExperimentalFeaturesPushPrefix,
  selectNewUserExperimentReminders,
} from './selectNewUserExperimentReminders';
import { selectNewUserReminders } from './selectNewUserReminders';

const { easyTracking, weightLoss, insights } = ExperimentalFeaturesPushPrefix;

/** The first experiment with this install in its test group applies. */
const EXPERIMENTS = [
  [ExperimentId.pushesEasyTracking1371, PushesEasyTracking1371ExperimentGroups.test, easyTracking],
  [ExperimentId.pushesWeightLoss1372, PushesWeightLoss1372ExperimentGroups.test, weightLoss],
  [ExperimentId.pushesInsights1373, PushesInsights1373ExperimentGroups.test, insights],
] as const;

function selectFirstDaysReminders(state: RootState, today: string) {
  const [, , activePrefix] =
    EXPERIMENTS.find(([id, group]) => isInTestGroup(state, id, group)) ?? [];
  const goalInput = toCalorieGoalInput(Selectors.UserProperties.getState(state));
  const canMentionWeight =
    !!goalInput.targetWeight &&
    isWeightGoalReachable(goalInput) &&
    Selectors.Global.selectCanPromoteWeightLoss(state, today);
  // Each text of the weight loss series mentions the target weight.
  const usesDefaultSeries = !activePrefix || (activePrefix === weightLoss && !canMentionWeight);
  return usesDefaultSeries
    ? selectNewUserReminders(state)
    : selectNewUserExperimentReminders(state, activePrefix);
}

/** Reminders of the first days: the default series, or the one of an active experiment. */
export function useFirstDaysNotifications() {
  const today = useTodayDate();
  return useAppSelector(state => selectFirstDaysReminders(state, today));
}
