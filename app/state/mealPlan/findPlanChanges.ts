import { toDayKey } from '@/app/state/dates';
import { type WithMealsDiary } from '@/app/state/meals/mealsDiarySelectors';
import { type WithUserProperties } from '@/app/state/userProperties/userProperties';
import { mealPlan } from './mealPlan';
import { MealPlanGenerator } from './MealPlanGenerator';
import { mealPlanSelectors, type WithMealPlan } from './mealPlanSelectors';

type State = WithMealPlan & WithMealsDiary & WithUserProperties;

const { setPlan, setDayEntries } = mealPlan.actions;

const getPreferences = ({ userProperties }: State) =>
  MealPlanGenerator.readPreferences(userProperties);

/**
 * Returns the actions that update the plan after a profile or diary change: regenerates a proposed
 * plan, and only replaces disallowed dishes in an accepted one.
 */
export function findPlanChanges(before: State, after: State) {
  const { startDate, days, dayBefore, isAccepted, regenerationsLeft } = after.mealPlan;
  const isSamePlan = before.mealPlan === after.mealPlan;
  const isSameProfile = before.userProperties === after.userProperties;
  const hasChanged = !isSamePlan || !isSameProfile || before.mealsDiary !== after.mealsDiary;
  if (!startDate || !hasChanged) return [];

  const preferences = getPreferences(after);
  if (!isAccepted) {
    // A profile that was restored or comes from another tab already has a matching plan.
    const hasSamePreferences =
      JSON.stringify(preferences) === JSON.stringify(getPreferences(before));
    if (!isSamePlan || hasSamePreferences) return [];
    const newDays = MealPlanGenerator.generate({
      startDate,
      previousDays: [dayBefore],
      ...preferences,
    });
    return [setPlan({ startDate, days: newDays, regenerationsLeft })];
  }
  const loggedSlots = mealPlanSelectors.getLoggedSlots(after);
  return MealPlanGenerator.replaceDisallowedDishes(
    { days, loggedSlots },
    preferences,
    toDayKey(),
  ).map(day => setDayEntries(day));
}
