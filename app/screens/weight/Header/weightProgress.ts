import { UsageTarget } from '@/app/state/userProperties/enums';

/** All in kilograms. */
interface Weights {
  current: number;
  initial: number;
  target?: number;
  usageTarget?: UsageTarget;
}

/** Closer than this, both weights read the same. */
const GOAL_TOLERANCE_KG = 0.05;

function getPercent(done: number, distanceToTarget: number) {
  if (distanceToTarget === 0 || done <= 0) return 0;
  const hasArrived = done >= distanceToTarget - GOAL_TOLERANCE_KG;
  const percent = (done / distanceToTarget) * 100;
  return hasArrived ? Math.max(percent, 100) : Math.min(percent, 99);
}

/** How far the weight has come from where it began, towards where it is to go. */
export function getWeightProgress({ current, initial, target, usageTarget }: Weights) {
  const change = current - initial;
  const isMaintaining = usageTarget === UsageTarget.maintainCurrentWeight;
  const distanceToTarget = (target ?? initial) - initial;
  const percent = getPercent(distanceToTarget < 0 ? -change : change, Math.abs(distanceToTarget));

  return {
    change,
    /** The weight went away from the goal. */
    isSetback: !isMaintaining && distanceToTarget * change < 0,
    isMaintaining,
    /**
     * How much of the way to the target is done, beyond 100 when the person has passed it. Halves go up, and
     * a loss counts below zero.
     */
    percent: distanceToTarget < 0 ? Math.abs(Math.round(-percent)) : Math.round(percent),
    /** How far the weight to keep is off, in percent either way. */
    deviation: target ? Math.abs(Math.round(((current - target) / target) * 100)) : 0,
  };
}
