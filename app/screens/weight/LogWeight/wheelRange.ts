import { WeightUtils } from '@/app/state/body/WeightUtils';
import { WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers/bodyLimits';

/** The range in the user's unit, extended to include the initial value. */
export const getWheelRange = (displayWeight: number, isMetric: boolean) => ({
  minValue: Math.min(WeightUtils.toDisplayWeight(WEIGHT_MIN, isMetric), Math.floor(displayWeight)),
  maxValue: Math.max(WeightUtils.toDisplayWeight(WEIGHT_MAX, isMetric), Math.floor(displayWeight)),
});
