import { toDayKey } from '@/app/state/dates';
import { type WithUserProperties } from '@/app/state/userProperties/userProperties';
import { getChangedWeightDate, weightsSelectors, type WithWeights } from './weights';

type State = WithWeights & WithUserProperties;

/** Returns the entry that progress is measured from, which is usually that of the first day. */
function findStartEntry(state: State) {
  const { weight, completeOnboardingDate } = state.userProperties;
  const firstDay = completeOnboardingDate && toDayKey(completeOnboardingDate);
  const candidates = weightsSelectors.selectAll(state).filter(({ value }) => value === weight);
  return { firstDay, start: candidates.find(({ date }) => date === firstDay) ?? candidates.at(-1) };
}

/** Returns the new start weight if the action changes the entry that progress is measured from. */
export function getNewStartWeight(
  action: unknown,
  before: State,
  after: State,
): number | undefined {
  const day = getChangedWeightDate(action);
  if (day === undefined) return undefined;
  const { firstDay, start } = findStartEntry(before);
  const isStart = day === start?.date;
  const entry = after.weights.entities[day];
  if (entry) {
    const isOnlyEntry = before.weights.ids.length === 0;
    const isFirstRecreated = !!start && day === firstDay && !before.weights.entities[day];
    return isStart || isOnlyEntry || isFirstRecreated ? entry.value : undefined;
  }
  if (!isStart) return undefined;
  const remaining = weightsSelectors.selectAll(after);
  return (remaining.findLast(({ date }) => date > day) ?? remaining[0])?.value;
}
