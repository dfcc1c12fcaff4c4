/*
 * Keeps slices that depend on one another consistent, and reports analytics. The middleware takes
 * a snapshot of the state before and after the reducers run, and its helpers derive the
 * consequences from the action and these snapshots without changing anything themselves. The
 * consequences are dispatched as further actions, which pass through this middleware again. A
 * follow-up must therefore not cause itself: `updateKcalNorm`, for example, is not an action that
 * changes goals here, so goal updates end after one round.
 */
import { type Middleware } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { AnalyticsWaterAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { getNewStartWeight } from './body/getNewStartWeight';
import { physicalActivities, type WithPhysicalActivities } from './body/physicalActivities';
import { steps, type WithSteps } from './body/steps';
import { water, type WithWater } from './body/water';
import { calcWaterTotal } from './body/waterDay';
import { type WithWeights } from './body/weights';
import { toDayKey } from './dates';
import { fasting, type WithFasting } from './fasting/fasting';
import {
  fastingHistory,
  fastingHistorySelectors,
  type WithFastingHistory,
} from './fasting/fastingHistory';
import { FastingStatus, type FastingRecord } from './fasting/types';
import { globalSelectors } from './globalSelectors';
import { findPlanChanges } from './mealPlan/findPlanChanges';
import { mealPlan } from './mealPlan/mealPlan';
import { MealPlanGenerator } from './mealPlan/MealPlanGenerator';
import { type WithMealPlan } from './mealPlan/mealPlanSelectors';
import { getDishIds } from './mealPlan/types';
import { type DayGoal, mealsDiary } from './meals/mealsDiary';
import { mealsDiarySelectors, type WithMealsDiary } from './meals/mealsDiarySelectors';
import { Root, type WithRoot } from './root';
import { userProperties, type WithUserProperties } from './userProperties/userProperties';

type State = WithUserProperties &
  WithRoot &
  WithWeights &
  WithFasting &
  WithFastingHistory &
  WithWater &
  WithSteps &
  WithPhysicalActivities &
  WithMealsDiary &
  WithMealPlan;

/** Shorter fasts aren't recorded. */
const MIN_FAST_MS = 9 * 60 * 60 * 1000;

/**
 * Returns the record of the fast that a toggle is about to end. `state` must be from before the
 * toggle. Without a custom end the fast ends now. A toggle that ends an eating window gives
 * undefined, as does an end before the start, since its negative duration is below the minimum.
 * Exactly nine hours is enough.
 */
function findFinishedFast(action: unknown, state: State): FastingRecord | undefined {
  if (!fasting.actions.toggle.match(action)) return undefined;
  const { status, startDate, modeKey } = state.fasting;
  const fastingEndDate = action.payload?.customEndDate ?? Date.now();
  const fastingDuration = fastingEndDate - startDate;
  if (status !== FastingStatus.fasting || fastingDuration < MIN_FAST_MS) return undefined;
  return {
    id:
      action.payload?.newFastingHistoryId ?? fastingHistorySelectors.selectNewId(state, startDate),
    modeKey,
    fastingStartDate: startDate,
    fastingEndDate,
    fastingDuration,
  };
}

/** Always false for the first drink of a day, which has no record yet. */
function reachesWaterGoal(action: unknown, state: State): boolean {
  if (!water.actions.addWater.match(action)) return false;
  const { date, waterItem } = action.payload;
  const day = state.water.entities[date];
  // A day that has already reached its goal is skipped, so only the drink that crosses it counts.
  // With a goal of 2000, a drink of 200 after 1900 does, but the next one doesn't.
  if (!day || day.totalVolume >= day.volumeGoal) return false;
  return calcWaterTotal([...day.items, waterItem]) >= day.volumeGoal;
}

const { actions: activityActions } = physicalActivities;
const { actions: stepsActions } = steps;

/** Returns the dates whose burned calories the action changes. */
function findChangedDates(action: unknown, state: State): (string | undefined)[] {
  const getActivity = (id: string) => state.physicalActivities.entities[id];

  if (activityActions.addOne.match(action) || stepsActions.addOne.match(action))
    return [action.payload.date];
  // Removals only carry an ID, so the date has to come from the state before the action, where the
  // record still exists.
  if (activityActions.removeOne.match(action)) return [getActivity(action.payload)?.date];
  if (stepsActions.removeOne.match(action)) return [state.steps.entities[action.payload]?.date];
  if (activityActions.removeAll.match(action)) {
    return state.physicalActivities.ids.map(id => getActivity(id)?.date);
  }
  // The IDs of steps are used as dates directly.
  if (stepsActions.removeAll.match(action)) return state.steps.ids;
  // The payload can be an array or an object keyed by ID, and `Object.values` reads both.
  if (activityActions.upsertMany.match(action)) {
    // A sync can move an activity to another day.
    return Object.values(action.payload).flatMap(({ id, date }) => [date, getActivity(id)?.date]);
  }
  if (stepsActions.upsertMany.match(action))
    return Object.values(action.payload).map(({ date }) => date);
  return [];
}

/**
 * Drops missing and invalid dates, and reduces date-times to their day. Two activities on the same
 * day therefore cause one goal update.
 */
const toDays = (dates: (string | undefined)[]) =>
  new Set(dates.filter(date => date && dayjs(date).isValid()).map(date => toDayKey(date)));

/** Whether the profile change updates today's goal. Past days keep theirs. */
function changesGoal(action: unknown, { userProperties: profile, root }: State): boolean {
  if (!userProperties.actions.update.match(action)) return false;
  // Merging first makes fields that the update leaves out count as unchanged.
  const changed = { ...profile, ...action.payload };
  if (changed.addBurnedCalories !== profile.addBurnedCalories) return true;
  // During onboarding there is no diary yet.
  return changed.calorieNorm !== profile.calorieNorm && root === Root.app;
}

/** Returns undefined if the day's goal stays the same. */
function findNewGoal(date: string, before: State, after: State): DayGoal | undefined {
  // Today's goal is calculated anew from the profile, whether or not the day has a record.
  if (date === toDayKey()) return { kcalNorm: globalSelectors.selectDCIForDate(after, date) };
  // The goal of a past day only changes with its burned calories, not with today's profile.
  const day = mealsDiarySelectors.selectById(after, date);
  const selectBurnedKcal = globalSelectors.selectBurnedCaloriesByDate(date);
  // A day without `burnedKcal` counts as including all calories burned before the action. For
  // example, a goal of 2700 that includes 300 becomes 2700 + 350 - 300 = 2750 when the activity
  // grows from 300 to 350.
  const includedKcal = day?.burnedKcal ?? selectBurnedKcal(before);
  // Never subtract more than was added.
  const burnedKcal = Math.max(0, includedKcal + selectBurnedKcal(after) - selectBurnedKcal(before));
  // Days without a record or goal don't get one here, and an unchanged amount needs no update.
  if (day?.kcalNorm === undefined || burnedKcal === includedKcal) return undefined;
  return { kcalNorm: day.kcalNorm + burnedKcal - includedKcal, burnedKcal };
}

const { addMeal, updateMeal, updateKcalNorm } = mealsDiary.actions;

/** Adds the burned calories that are included in the goal to the payload. */
function withBurnedCalories(action: unknown, state: State): unknown {
  const setsGoal =
    addMeal.match(action) || updateMeal.match(action) || updateKcalNorm.match(action);
  // An amount that is already in the payload is kept, such as the one `findNewGoal` has calculated
  // for a past day.
  if (!setsGoal || action.payload.burnedKcal !== undefined) return action;
  const { payload } = action;
  // Meal actions have no date of their own, so the meal's time decides the day.
  const date = 'date' in payload ? payload.date : toDayKey(payload.editableMeal.datetime);
  // While burned calories are disabled, 0 is stored. This keeps a later removal of an activity
  // from lowering a goal that never included it.
  const burnedKcal = state.userProperties.addBurnedCalories
    ? globalSelectors.selectBurnedCaloriesByDate(date)(state)
    : 0;
  // A copy, so that the dispatched action stays as it was for the checks that follow.
  return { ...action, payload: { ...payload, burnedKcal } };
}

/** Correcting the end of the last fast also moves the start of the eating window after it. */
function findMovedEnd(action: unknown, { fastingHistory: { entities } }: State) {
  if (!fastingHistory.actions.updateOne.match(action)) return undefined;
  const { id, changes } = action.payload;
  // `entities` must be from before the update, or both ends would be the same. An update that
  // leaves the end alone, or whose record doesn't exist, moves nothing.
  const [from, to] = [entities[id]?.fastingEndDate, changes.fastingEndDate];
  return from !== undefined && to !== undefined ? { from, to } : undefined;
}

function reportPlan({ mealPlan: { startDate = '', days }, userProperties: profile }: State) {
  const { dietType, foodAllergies } = MealPlanGenerator.readPreferences(profile);
  const { calorieNorm } = profile;
  const dishIds = getDishIds(days);
  AnalyticsEvents.MealPlan.generate({ startDate, dishIds, dietType, foodAllergies, calorieNorm });
}

/** Updates other slices as a consequence of an action, and reports analytics events. */
export const logicSideMiddleware: Middleware<object, State> =
  ({ getState, dispatch }) =>
  next =>
  action => {
    // Keeps the old values and the removed records available after the reducers have run.
    const before = getState();
    // Must run first, because the toggle resets the start date.
    const fast = findFinishedFast(action, before);
    if (fast) dispatch(fastingHistory.actions.addOne(fast));
    if (reachesWaterGoal(action, before)) {
      AnalyticsEvents.Wellness.Water.action(AnalyticsWaterAction.complete);
    }

    // The reducers run here, with the burned calories already in the payload.
    const result = next(withBurnedCalories(action, before));

    // Read once, so the follow-up actions below don't change what the remaining checks compare.
    const after = getState();
    const updateGoal = (date: string, goal: DayGoal) => dispatch(updateKcalNorm({ date, ...goal }));

    if (mealPlan.actions.setPlan.match(action)) reportPlan(after);
    for (const change of findPlanChanges(before, after)) dispatch(change);
    const weight = getNewStartWeight(action, before, after);
    if (weight !== undefined) dispatch(userProperties.actions.update({ weight }));
    const movedEnd = findMovedEnd(action, before);
    if (movedEnd) dispatch(fasting.actions.moveStart(movedEnd));
    // Not limited to enabled burned calories, because disabling them has to update today's goal
    // too.
    if (changesGoal(action, before)) {
      const today = toDayKey();
      updateGoal(today, { kcalNorm: globalSelectors.selectDCIForDate(after, today) });
    }
    // While burned calories are disabled, changes to activities and steps leave all goals alone.
    if (after.userProperties.addBurnedCalories) {
      for (const date of toDays(findChangedDates(action, before))) {
        const goal = findNewGoal(date, before, after);
        if (goal) updateGoal(date, goal);
      }
    }
    // The caller gets the result of its own action, not that of a follow-up.
    return result;
  };
