import { toDayKey } from '@/app/state/dates';
import { type WithMealsDiary } from '@/app/state/meals/mealsDiarySelectors';
import { type WithUserProperties } from '@/app/state/userProperties/userProperties';
import { mealPlan } from './mealPlan';
import { MealPlanGenerator } from './MealPlanGenerator';
import { mealPlanSelectors, type WithMealPlan } from './mealPlanSelectors';

type State = WithMealPlan & WithMealsDiary & WithUserProperties;

const { setPlan, setDayEntries } = mealPlan.actions;

const preferencesOf = ({ userProperties }: State) =>
  MealPlanGenerator.readPreferences(userProperties);

/**
 * What the plan owes to a change of the profile or the diary. One that is only offered is made anew; one
 * that has been started keeps its calories, and loses what became forbidden and isn't eaten.
 */
export function findPlanChanges(before: State, after: State) {
  const { startDate, days, dayBefore, isAccepted, regenerationsLeft } = after.mealPlan;
  const isSamePlan = before.mealPlan === after.mealPlan;
  const isSameProfile = before.userProperties === after.userProperties;
  const isNews = !isSamePlan || !isSameProfile || before.mealsDiary !== after.mealsDiary;
  if (!startDate || !isNews) return [];

  const preferences = preferencesOf(after);
  if (!isAccepted) {
    // A profile that is restored, or comes from another tab, brings the offer along.
    const isSameWish = JSON.stringify(preferences) === JSON.stringify(preferencesOf(before));
    if (!isSamePlan || isSameWish) return [];
    const offer = MealPlanGenerator.generate({ startDate, after: [dayBefore], ...preferences });
    return [setPlan({ startDate, days: offer, regenerationsLeft })];
  }
  const loggedSlots = mealPlanSelectors.getLoggedSlots(after);
  return MealPlanGenerator.replaceDisallowedDishes(
    { days, loggedSlots },
    preferences,
    toDayKey(),
  ).map(day => setDayEntries(day));
}
