import { toDayKey } from '@/app/state/dates';
import { type WithUserProperties } from '@/app/state/userProperties/userProperties';
import { getChangedWeightDate, weightsSelectors, type WithWeights } from './weights';

type State = WithWeights & WithUserProperties;

/** The entry that the person's way counts from: the one of the first day, unless they set out anew. */
function findStart(state: State) {
  const { weight, completeOnboardingDate } = state.userProperties;
  const firstDay = completeOnboardingDate && toDayKey(completeOnboardingDate);
  const alike = weightsSelectors.selectAll(state).filter(({ value }) => value === weight);
  return { firstDay, start: alike.find(({ date }) => date === firstDay) ?? alike.at(-1) };
}

/**
 * The weight from which the person's way counts after the action, where that moves it. Whoever corrects
 * the one that they started from, or writes it anew, corrects their start too, or their progress would
 * count from a slip for ever. From a deleted one it passes to the next, or waits for one to be written.
 */
export function getNewStartWeight(
  action: unknown,
  before: State,
  after: State,
): number | undefined {
  const day = getChangedWeightDate(action);
  if (day === undefined) return undefined;
  const { firstDay, start } = findStart(before);
  const isStart = day === start?.date;
  const entry = after.weights.entities[day];
  if (entry) {
    const isAlone = before.weights.ids.length === 0;
    const isFirstAgain = !!start && day === firstDay && !before.weights.entities[day];
    return isStart || isAlone || isFirstAgain ? entry.value : undefined;
  }
  if (!isStart) return undefined;
  const left = weightsSelectors.selectAll(after);
  return (left.findLast(({ date }) => date > day) ?? left[0])?.value;
}
