import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { type WeightEntry } from './types';

/**
 * Writes a day's weight. Whoever corrects the one of their first day corrects where they started from
 * too, or their progress would count from a slip for ever.
 */
export function saveWeight(entry: WeightEntry) {
  const state = store.getState();
  const { weight, completeOnboardingDate } = Selectors.UserProperties.getState(state);
  const old = Selectors.Weights.selectById(state, entry.date);
  const isFirstDay = !!completeOnboardingDate && toDayKey(completeOnboardingDate) === entry.date;

  store.dispatch(Actions.Weights.upsertOne(entry));
  if (isFirstDay && old?.value === weight) {
    store.dispatch(Actions.UserProperties.update({ weight: entry.value }));
  }
}
