import dayjs, { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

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

function hasEatenSince(time: Dayjs): boolean {
  const since = time.format(DATE_TIME_STRING_FORMAT);
  const day = Selectors.MealsDiary.selectById(store.getState(), toDayKey(time));
  return !!day?.meals.some(meal => meal.macrosTotal.kcal > 0 && meal.datetime >= since);
}

const hasWeighedOn = (day: Dayjs): boolean =>
  !!Selectors.Weights.selectById(store.getState(), toDayKey(day));

const isWeightLossAllowed = () => Selectors.Global.selectCanPromoteWeightLoss(store.getState());
const hasFasted = () =>
  Selectors.UserProperties.getState(store.getState()).isFastingOnboardingCompleted;

const RELEVANCE_CHECKS: Record<ReminderPurpose, Rule> = {
  logging: { isDue: () => true },
  firstMeal: { isDue: time => !hasEatenSince(time.startOf('day')) },
  lunch: { isDue: time => !hasEatenSince(time.startOf('day').hour(11)) },
  dinner: { isDue: time => !hasEatenSince(time.startOf('day').hour(16)) },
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
