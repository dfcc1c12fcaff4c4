import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { UsageTarget } from '@/app/state/userProperties/enums';

const GAINING = [UsageTarget.gainWeight, UsageTarget.buildMuscle];

/**
 * Somebody began at 80 kg, weighs 95 and now wants 85. Counted from 80 that goal would be reached
 * three times over, so their way begins anew at the present weight. Nothing for everybody else.
 */
export function selectNewStart(state: RootState, targetWeight: number): number | undefined {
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
