import dayjs, { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { atTime, getFirstMealTime } from './newUserSchedule';

/** What a reminder is about. Decides when it is skipped. */
export type ReminderPurpose =
  | 'logging'
  | 'firstMeal'
  | 'lunch'
  | 'dinner'
  /** The end of a plan, not its meals. */
  | 'mealPlan'
  | 'weightLoss'
  | 'weighing'
  | 'firstFast'
  | 'nextFast'
  | 'fastEnd';

interface RelevanceCheck {
  /** Only for reminders that don't suggest eating or logging food. */
  isAllowedDuringFast?: true;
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
  const day = time.startOf('day');
  const morning = day.hour(5);
  const usualTime = atTime(day, getFirstMealTime(getProfile().firstMealTime, 10));
  // Some users eat their first meal at night.
  const beforeUsualTime = usualTime.subtract(4, 'hours');
  return beforeUsualTime.isBefore(morning) ? beforeUsualTime : morning;
}

const hasWeighedOn = (day: Dayjs): boolean =>
  !!Selectors.Weights.selectById(store.getState(), toDayKey(day));

const isWeightLossAllowed = () =>
  Selectors.Global.selectCanPromoteWeightLoss(store.getState(), toDayKey());
const hasTriedFasting = () => getProfile().isFastingOnboardingCompleted;

const RELEVANCE_CHECKS: Record<ReminderPurpose, RelevanceCheck> = {
  logging: { isDue: () => true },
  firstMeal: { isDue: time => !hasEatenSince(getFirstMealStart(time), time) },
  lunch: { isDue: time => !hasEatenSince(time.startOf('day').hour(11), time) },
  dinner: { isDue: time => !hasEatenSince(time.startOf('day').hour(16), time) },
  mealPlan: { isDue: () => true, isAllowedDuringFast: true },
  weightLoss: { isDue: isWeightLossAllowed },
  weighing: {
    isDue: time => isWeightLossAllowed() && !hasWeighedOn(time),
    isAllowedDuringFast: true,
  },
  firstFast: { isDue: () => isWeightLossAllowed() && !hasTriedFasting() },
  nextFast: { isDue: isWeightLossAllowed, isAllowedDuringFast: true },
  fastEnd: { isDue: () => true, isAllowedDuringFast: true },
};

/** Includes planned fasts that weren't started, since many users log their fasts afterwards. */
function isDuringFast(time: Dayjs): boolean {
  const state = store.getState();
  const { modeKey, plannedEndDate } = Selectors.Fasting.getState(state);
  if (Selectors.Global.selectIsFasting(state)) return time.isBefore(plannedEndDate);
  // Between fasts, `plannedEndDate` is the end of the eating window, when the next fast starts.
  const hoursSincePlannedStart = time.diff(plannedEndDate, 'hours', true);
  return (
    hasTriedFasting() &&
    isWeightLossAllowed() &&
    hoursSincePlannedStart >= 0 &&
    hoursSincePlannedStart < fastingModeTable[modeKey].fastingHours
  );
}

export const isReminderRelevant = (purpose: ReminderPurpose, time: Dayjs): boolean =>
  RELEVANCE_CHECKS[purpose].isDue(time) &&
  (!!RELEVANCE_CHECKS[purpose].isAllowedDuringFast || !isDuringFast(time));

/** Lists the due purposes. Whenever the list changes, reminders have to be scheduled again. */
export const selectDuePurposes = () => {
  const now = dayjs();
  return (Object.keys(RELEVANCE_CHECKS) as ReminderPurpose[])
    .filter(purpose => RELEVANCE_CHECKS[purpose].isDue(now))
    .join();
};
