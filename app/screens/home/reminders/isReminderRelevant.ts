import dayjs, { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { atTime, readFirstMealTime } from './newUserSchedule';

const HOURS_BEFORE_FIRST_MEAL = 4;

/** What a reminder is about. It decides when the reminder is left out. */
export type ReminderPurpose =
  | 'logging'
  | 'firstMeal'
  | 'lunch'
  | 'dinner'
  | 'mealPlan'
  | 'losing'
  | 'weighing'
  | 'fasting'
  | 'nextFast'
  | 'fastEnd';

interface Rule {
  /** Only for reminders that don't mention food. */
  isAllowedInFast?: true;
  /** Whether the user should do it, and hasn't done it by that time. */
  isDue(time: Dayjs): boolean;
}

const getProfile = () => Selectors.UserProperties.getState(store.getState());

/** Whether the diary has a meal from that moment on, up to the end of the reminder's day. */
function hasEatenSince(start: Dayjs, time: Dayjs): boolean {
  const since = start.format(DATE_TIME_STRING_FORMAT);
  return [start, time].some(date => {
    const day = Selectors.MealsDiary.selectById(store.getState(), toDayKey(date));
    return day?.meals.some(meal => meal.macrosTotal.kcal > 0 && meal.datetime >= since);
  });
}

/** Meals before this are a late supper or a night shift's, not the first of the day. */
function getFirstMealStart(time: Dayjs): Dayjs {
  const usual = atTime(time.startOf('day'), readFirstMealTime(getProfile().firstMealTime, 10));
  // Meal plans have breakfast reminders for users who usually eat later, too.
  return (usual.isBefore(time) ? usual : time).subtract(HOURS_BEFORE_FIRST_MEAL, 'hours');
}

const hasWeighedOn = (day: Dayjs): boolean =>
  !!Selectors.Weights.selectById(store.getState(), toDayKey(day));

const isWeightLossAllowed = () => Selectors.Global.selectCanPromoteWeightLoss(store.getState());
const hasFasted = () => getProfile().isFastingOnboardingCompleted;

const RELEVANCE_CHECKS: Record<ReminderPurpose, Rule> = {
  logging: { isDue: () => true },
  firstMeal: { isDue: time => !hasEatenSince(getFirstMealStart(time), time) },
  lunch: { isDue: time => !hasEatenSince(time.startOf('day').hour(11), time) },
  dinner: { isDue: time => !hasEatenSince(time.startOf('day').hour(16), time) },
  mealPlan: { isDue: () => true, isAllowedInFast: true },
  losing: { isDue: isWeightLossAllowed },
  weighing: { isDue: time => isWeightLossAllowed() && !hasWeighedOn(time), isAllowedInFast: true },
  fasting: { isDue: () => isWeightLossAllowed() && !hasFasted() },
  nextFast: { isDue: isWeightLossAllowed, isAllowedInFast: true },
  fastEnd: { isDue: () => true, isAllowedInFast: true },
};

/** Whether the person fasts at that time, or is to by their plan: many tell only later that they do. */
function isDuringFast(time: Dayjs): boolean {
  const state = store.getState();
  const { modeKey, plannedEndDate } = Selectors.Fasting.getState(state);
  if (Selectors.Global.selectIsFasting(state)) return time.isBefore(plannedEndDate);
  const begun = time.diff(plannedEndDate, 'hours', true);
  return (
    hasFasted() &&
    isWeightLossAllowed() &&
    begun >= 0 &&
    begun < fastingModeTable[modeKey].fastingHours
  );
}

/** Whether the user should get a reminder of that kind at that time. */
export const isReminderRelevant = (call: ReminderPurpose, time: Dayjs): boolean =>
  RELEVANCE_CHECKS[call].isDue(time) &&
  (!!RELEVANCE_CHECKS[call].isAllowedInFast || !isDuringFast(time));

/** Changes whenever a reminder of today has to be scheduled or cancelled. */
export const selectWantedToday = () => {
  const now = dayjs();
  return (Object.keys(RELEVANCE_CHECKS) as ReminderPurpose[])
    .filter(call => RELEVANCE_CHECKS[call].isDue(now))
    .join();
};
