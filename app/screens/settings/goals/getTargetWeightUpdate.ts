import { toDayKey } from '@/app/state/dates';
import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { type UserProperties } from '@/app/state/userProperties/types';

const GAIN_GOALS = [UsageTarget.gainWeight, UsageTarget.buildMuscle];

/**
 * Returns the current weight if progress has to be counted from there. Example: a user who started
 * at 80 kg weighs 95 kg, and sets a target of 85 kg. Counted from 80 kg, this would be a weight gain.
 */
function getStartWeightForTarget(state: RootState, targetWeight: number): number | undefined {
  const { usageTarget, weight } = Selectors.UserProperties.getState(state);
  const current = Selectors.Weights.selectCurrentWeight(state, toDayKey())?.value;
  // Without a start weight, progress is counted from the oldest entry.
  const start = weight ?? Selectors.Weights.selectAll(state).at(-1)?.value;
  if (current === undefined || start === undefined) return undefined;
  if (usageTarget === UsageTarget.maintainCurrentWeight) return undefined;

  const isLossTarget = start < targetWeight && targetWeight < current;
  const isGainTarget = current < targetWeight && targetWeight < start;
  const changesDirection = GAIN_GOALS.includes(usageTarget)
    ? isGainTarget
    : isLossTarget || (isGainTarget && usageTarget !== UsageTarget.loseWeight);
  return changesDirection ? current : undefined;
}

/** Also changes the start weight if progress has to be counted from the current weight. */
export function getTargetWeightUpdate(
  state: RootState,
  targetWeight: number,
): Partial<UserProperties> {
  const profile = Selectors.UserProperties.getState(state);
  const { targetWeight: previousTarget, weight: startWeight, formerAim } = profile;
  // The user returns to the previous target.
  if (formerAim?.targetWeight === targetWeight && formerAim.replacedBy === startWeight) {
    return { targetWeight, weight: formerAim.weight, formerAim: undefined };
  }
  const weight = getStartWeightForTarget(state, targetWeight);
  if (weight === undefined) return { targetWeight };
  if (previousTarget === undefined || startWeight === undefined) return { targetWeight, weight };
  const replacedAim = { targetWeight: previousTarget, weight: startWeight, replacedBy: weight };
  return { targetWeight, weight, formerAim: replacedAim };
}
