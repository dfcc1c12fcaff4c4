import {
  ExperimentId,
  PushesEasyTracking1371ExperimentGroups,
  PushesInsights1373ExperimentGroups,
  PushesWeightLoss1372ExperimentGroups,
} from '@/framework/experiments/appExperiments';
import {
  useEasyTrackingNotifications,
  useInsightsNotifications,
  useWeightLossNotifications,
} from './useExperimentalFeaturesNotifications';
import { useFeaturesNotifications } from './useFeaturesNotifications';
import { useIsInTestGroup } from './useIsInTestGroup';

/** The one series of the first days that this install gets. */
export function useFirstDaysNotifications() {
  const features = useFeaturesNotifications();
  const easyTracking = useEasyTrackingNotifications();
  const weightLoss = useWeightLossNotifications();
  const insights = useInsightsNotifications();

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

  if (triesEasyTracking) return easyTracking;
  if (triesWeightLoss) return weightLoss;
  return triesInsights ? insights : features;
}
