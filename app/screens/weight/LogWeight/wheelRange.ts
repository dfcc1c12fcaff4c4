import { WeightUtils } from '@/app/state/body/WeightUtils';
import { WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers/bodyLimits';

/** The wheel's ends in the person's unit. It always has the weight that it opens at. */
export const getWheelRange = (displayWeight: number, isMetric: boolean) => ({
  minValue: Math.min(WeightUtils.getNumber(WEIGHT_MIN, isMetric), Math.floor(displayWeight)),
  maxValue: Math.max(WeightUtils.getNumber(WEIGHT_MAX, isMetric), Math.floor(displayWeight)),
});
