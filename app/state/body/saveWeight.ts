import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { store } from '@/app/state/store';
import { type WeightEntry } from './types';

/** The entry that the person's way counts from: the one of the first day, unless they set out anew. */
function findStart(state: RootState) {
  const { weight, completeOnboardingDate } = Selectors.UserProperties.getState(state);
  const firstDay = completeOnboardingDate && toDayKey(completeOnboardingDate);
  const alike = Selectors.Weights.selectAll(state).filter(({ value }) => value === weight);
  return { firstDay, start: alike.find(({ date }) => date === firstDay) ?? alike.at(-1) };
}

const setStart = (weight: number) => store.dispatch(Actions.UserProperties.update({ weight }));

/**
 * Writes a day's weight. Whoever corrects the one that they started from, or writes it anew, corrects
 * their start too, or their progress would count from a slip for ever.
 */
export function saveWeight(entry: WeightEntry) {
  const state = store.getState();
  const { firstDay, start } = findStart(state);
  const isNew = !Selectors.Weights.selectById(state, entry.date);
  const isAlone = Selectors.Weights.selectTotal(state) === 0;
  const isFirstAgain = isNew && !!start && entry.date === firstDay;

  store.dispatch(Actions.Weights.upsertOne(entry));
  if (isAlone || isFirstAgain || entry.date === start?.date) setStart(entry.value);
}

/** Deletes a day's weight. The start passes to the next one, or waits for one to be written. */
export function removeWeight(date: string) {
  const { start } = findStart(store.getState());
  store.dispatch(Actions.Weights.removeOne(date));
  if (start?.date !== date) return;
  const left = Selectors.Weights.selectAll(store.getState());
  const next = left.findLast(entry => entry.date > date) ?? left[0];
  if (next) setStart(next.value);
}
