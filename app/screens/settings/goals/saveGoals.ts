import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { type UserProperties } from '@/app/state/userProperties/types';

const { UserProperties: Profile, MealsDiary } = Actions;

/** A new calorie goal counts from today on; the days before keep theirs. */
export function saveGoals(goals: Partial<UserProperties>) {
  const { calorieNorm } = Selectors.UserProperties.getState(store.getState());
  store.dispatch(Profile.update(goals));
  const isNewGoal = goals.calorieNorm !== undefined && goals.calorieNorm !== calorieNorm;
  if (!isNewGoal) return;

  const date = toDayKey();
  const kcalNorm = Selectors.Global.selectDCIForDate(store.getState(), date);
  store.dispatch(MealsDiary.updateKcalNorm({ date, kcalNorm }));
}
