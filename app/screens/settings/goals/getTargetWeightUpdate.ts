import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { type UserProperties } from '@/app/state/userProperties/types';

const GAINING = [UsageTarget.gainWeight, UsageTarget.buildMuscle];

/**
 * Somebody began at 80 kg, weighs 95 and now wants 85. Counted from 80 that goal would be reached
 * three times over, so their way begins anew at the present weight. Nothing for everybody else.
 */
function selectNewStart(state: RootState, targetWeight: number): number | undefined {
  const { usageTarget, weight } = Selectors.UserProperties.getState(state);
  const current = Selectors.Weights.selectCurrentWeight(state)?.value;
  const start = weight ?? Selectors.Weights.selectAll(state).at(-1)?.value;
  if (current === undefined || start === undefined) return undefined;
  if (usageTarget === UsageTarget.maintainCurrentWeight) return undefined;

  const isWayDown = start < targetWeight && targetWeight < current;
  const isWayUp = current < targetWeight && targetWeight < start;
  const turnsRound = GAINING.includes(usageTarget)
    ? isWayUp
    : isWayDown || (isWayUp && usageTarget !== UsageTarget.loseWeight);
  return turnsRound ? current : undefined;
}

/** What a new goal changes: the goal, and where the way to it begins. */
export function getTargetWeightUpdate(
  state: RootState,
  targetWeight: number,
): Partial<UserProperties> {
  const { targetWeight: before, weight, formerAim } = Selectors.UserProperties.getState(state);
  if (formerAim?.targetWeight === targetWeight && formerAim.replacedBy === weight) {
    return { targetWeight, weight: formerAim.weight, formerAim: undefined };
  }
  const start = selectNewStart(state, targetWeight);
  if (start === undefined) return { targetWeight };
  if (before === undefined || weight === undefined) return { targetWeight, weight: start };
  const left = { targetWeight: before, weight, replacedBy: start };
  return { targetWeight, weight: start, formerAim: left };
}
