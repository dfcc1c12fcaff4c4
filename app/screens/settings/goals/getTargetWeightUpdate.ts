import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { type UserProperties } from '@/app/state/userProperties/types';

const GAINING = [UsageTarget.gainWeight, UsageTarget.buildMuscle];

/**
 * Returns the current weight if progress has to be counted from there. Example: a user started at
 * 80 kg, now weighs 95 kg and sets a target of 85 kg, which would already be exceeded when counted
 * from 80 kg.
 */
function getNewStartWeight(state: RootState, targetWeight: number): number | undefined {
  const { usageTarget, weight } = Selectors.UserProperties.getState(state);
  const current = Selectors.Weights.selectCurrentWeight(state)?.value;
  const start = weight ?? Selectors.Weights.selectAll(state).at(-1)?.value;
  if (current === undefined || start === undefined) return undefined;
  if (usageTarget === UsageTarget.maintainCurrentWeight) return undefined;

  const isLossTarget = start < targetWeight && targetWeight < current;
  const isGainTarget = current < targetWeight && targetWeight < start;
  const changesDirection = GAINING.includes(usageTarget)
    ? isGainTarget
    : isLossTarget || (isGainTarget && usageTarget !== UsageTarget.loseWeight);
  return changesDirection ? current : undefined;
}

/** Changes the start weight, too, if progress has to be counted from the current one. */
export function getTargetWeightUpdate(
  state: RootState,
  targetWeight: number,
): Partial<UserProperties> {
  const { targetWeight: before, weight, formerAim } = Selectors.UserProperties.getState(state);
  if (formerAim?.targetWeight === targetWeight && formerAim.replacedBy === weight) {
    return { targetWeight, weight: formerAim.weight, formerAim: undefined };
  }
  const start = getNewStartWeight(state, targetWeight);
  if (start === undefined) return { targetWeight };
  if (before === undefined || weight === undefined) return { targetWeight, weight: start };
  const replacedGoal = { targetWeight: before, weight, replacedBy: start };
  return { targetWeight, weight: start, formerAim: replacedGoal };
}
