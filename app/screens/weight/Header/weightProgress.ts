import { UsageTarget } from '@/app/state/userProperties/enums';

/** In kilograms. */
interface Weights {
  current: number;
  initial: number;
  target?: number;
  usageTarget?: UsageTarget;
}

/** Smaller differences disappear when the weights are rounded for display. */
const GOAL_TOLERANCE_KG = 0.05;

function getPercent(coveredDistance: number, distanceToTarget: number) {
  if (distanceToTarget === 0 || coveredDistance <= 0) return 0;
  const isTargetReached = coveredDistance >= distanceToTarget - GOAL_TOLERANCE_KG;
  const percent = (coveredDistance / distanceToTarget) * 100;
  return isTargetReached ? Math.max(percent, 100) : Math.min(percent, 99);
}

/** Compares the weight change since the start with the target weight. */
export function getWeightProgress({ current, initial, target, usageTarget }: Weights) {
  const change = current - initial;
  const isMaintaining = usageTarget === UsageTarget.maintainCurrentWeight;
  const distanceToTarget = (target ?? initial) - initial;
  const percent = getPercent(distanceToTarget < 0 ? -change : change, Math.abs(distanceToTarget));

  return {
    change,
    /** The weight changed away from the target. */
    isSetback: !isMaintaining && distanceToTarget * change < 0,
    isMaintaining,
    /** Can exceed 100. For a weight loss, halves are rounded down: 12.5 becomes 12. */
    percent: distanceToTarget < 0 ? Math.abs(Math.round(-percent)) : Math.round(percent),
    /** Absolute deviation from the target weight, in percent. */
    deviation: target ? Math.abs(Math.round(((current - target) / target) * 100)) : 0,
  };
}
