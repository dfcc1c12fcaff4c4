import 'fake-indexeddb/auto';
import { renderToString } from 'react-dom/server';
import { Provider } from 'react-redux';
import { vi } from 'vitest';
import { FastingStatus } from '@/app/state/fasting/types';
import { MealSlot } from '@/app/state/mealPlan/types';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { type UserProperties } from '@/app/state/userProperties/types';
import { type ExperimentId } from '@/framework/experiments/appExperiments';
import { useReminders } from './useReminders';

/** Clears the store and mocks the date, which is set with `vi.setSystemTime`. */
export function resetStore() {
  vi.useFakeTimers({ toFake: ['Date'] });
  store.dispatch(Actions.Global.clearAllData());
  store.dispatch(Actions.ABTesting.removeAll());
  store.dispatch(Actions.Notifications.update({ isEnabled: true }));
}

export const updateProfile = (changes: Partial<UserProperties>) =>
  store.dispatch(Actions.UserProperties.update(changes));

const noNutrients = { protein: 0, carbs: 0, fats: 0, fiber: 0, sugar: 0, water: 0, sodium: 0 };

export const logMeal = (date: string, time = '08:00') =>
  store.dispatch(
    Actions.MealsDiary.addMeal({
      date,
      kcalNorm: 1500,
      editableMeal: {
        name: 'Soup',
        datetime: `${date} ${time}:00`,
        units: MealUnits.g,
        amount: 200,
        amountPerServing: 200,
        displayMode: MealDisplayMode.amount,
        macrosPerUnit: { kcal: 2, ...noNutrients },
      },
    }),
  );

/** Adds this install to an experiment's group, as the remote config does. */
export function joinExperiment(id: ExperimentId, group: string) {
  store.dispatch(Actions.ABTesting.upsertOne({ id, group }));
  store.dispatch(Actions.PbNonPersistent.update({ remoteConfigFetchingStatus: 'success' }));
}

/** Sets a fast, or the eating window before the next one, until the given time. */
export const setFast = (until: string, status = FastingStatus.fasting) =>
  store.dispatch(Actions.Fasting.update({ status, plannedEndDate: new Date(until).valueOf() }));

export function startPlan(...dates: string[]) {
  const entries = [
    { slot: MealSlot.breakfast, dishId: 'bf_oatmeal_berries', multiplier: 1 },
    { slot: MealSlot.dinner, dishId: 'mn_cod_quinoa', multiplier: 1 },
    { slot: MealSlot.snack, dishId: 'sn_nut_mix', multiplier: 1 },
  ];
  const days = dates.map(date => ({ date, entries }));
  store.dispatch(Actions.MealPlan.setPlan({ startDate: dates[0]!, days }));
  store.dispatch(Actions.MealPlan.accept());
}

/** Returns the reminders that the home screen creates now. */
export function makeReminders() {
  let reminders: ReturnType<typeof useReminders> = [];
  function Home() {
    reminders = useReminders(0);
    return null;
  }
  renderToString(
    <Provider store={store}>
      <Home />
    </Provider>,
  );
  return reminders;
}
