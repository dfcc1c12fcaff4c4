import dayjs, { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { atTime, getFirstMealTime } from './newUserSchedule';

const HOURS_BEFORE_FIRST_MEAL = 4;

/** What a reminder is about. Decides when it is skipped. */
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

interface RelevanceCheck {
  /** Only for reminders that don't mention food. */
  isAllowedInFast?: true;
  /** Whether the reminder is still useful, for example because nothing was logged yet. */
  isDue(time: Dayjs): boolean;
}

const getProfile = () => Selectors.UserProperties.getState(store.getState());

/** Whether the diary has a meal between `start` and the end of the reminder's day. */
function hasEatenSince(start: Dayjs, time: Dayjs): boolean {
  const since = start.format(DATE_TIME_STRING_FORMAT);
  return [start, time].some(date => {
    const day = Selectors.MealsDiary.selectById(store.getState(), toDayKey(date));
    return day?.meals.some(meal => meal.macrosTotal.kcal > 0 && meal.datetime >= since);
  });
}

/** Earlier meals are a late supper or part of a night shift, and don't count as the first meal. */
function getFirstMealStart(time: Dayjs): Dayjs {
  const usual = atTime(time.startOf('day'), getFirstMealTime(getProfile().firstMealTime, 10));
  // Meal plans have breakfast reminders also for users who usually eat later.
  return (usual.isBefore(time) ? usual : time).subtract(HOURS_BEFORE_FIRST_MEAL, 'hours');
}

const hasWeighedOn = (day: Dayjs): boolean =>
  !!Selectors.Weights.selectById(store.getState(), toDayKey(day));

const isWeightLossAllowed = () => Selectors.Global.selectCanPromoteWeightLoss(store.getState());
const hasFasted = () => getProfile().isFastingOnboardingCompleted;

const RELEVANCE_CHECKS: Record<ReminderPurpose, RelevanceCheck> = {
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

/**
 * Whether the user is fasting or, since many log their fasts afterwards, should be according to
 * their plan.
 */
function isDuringFast(time: Dayjs): boolean {
  const state = store.getState();
  const { modeKey, plannedEndDate } = Selectors.Fasting.getState(state);
  if (Selectors.Global.selectIsFasting(state)) return time.isBefore(plannedEndDate);
  const hoursSincePlannedStart = time.diff(plannedEndDate, 'hours', true);
  return (
    hasFasted() &&
    isWeightLossAllowed() &&
    hoursSincePlannedStart >= 0 &&
    hoursSincePlannedStart < fastingModeTable[modeKey].fastingHours
  );
}

/** Whether a reminder with this purpose should be shown at the given time. */
export const isReminderRelevant = (purpose: ReminderPurpose, time: Dayjs): boolean =>
  RELEVANCE_CHECKS[purpose].isDue(time) &&
  (!!RELEVANCE_CHECKS[purpose].isAllowedInFast || !isDuringFast(time));

/** Changes whenever one of today's reminders has to be scheduled or cancelled. */
export const selectDueToday = () => {
  const now = dayjs();
  return (Object.keys(RELEVANCE_CHECKS) as ReminderPurpose[])
    .filter(purpose => RELEVANCE_CHECKS[purpose].isDue(now))
    .join();
};
