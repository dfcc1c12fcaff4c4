import dayjs, { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

/** What a reminder is about. It decides when the reminder is left out. */
export type Call =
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

const mayLose = () => Selectors.Global.selectCanPromoteWeightLoss(store.getState());
const hasFasted = () =>
  Selectors.UserProperties.getState(store.getState()).isFastingOnboardingCompleted;

const CALLS: Record<Call, Rule> = {
  logging: { isDue: () => true },
  firstMeal: { isDue: time => !hasEatenSince(time.startOf('day')) },
  lunch: { isDue: time => !hasEatenSince(time.startOf('day').hour(11)) },
  dinner: { isDue: time => !hasEatenSince(time.startOf('day').hour(16)) },
  mealPlan: { isDue: () => true, isAllowedInFast: true },
  losing: { isDue: mayLose },
  weighing: { isDue: time => mayLose() && !hasWeighedOn(time), isAllowedInFast: true },
  fasting: { isDue: () => mayLose() && !hasFasted() },
  nextFast: { isDue: mayLose, isAllowedInFast: true },
  fastEnd: { isDue: () => true, isAllowedInFast: true },
};

/** Whether the person fasts at that time, or is to by their plan: many tell only later that they do. */
function isFastTime(time: Dayjs): boolean {
  const state = store.getState();
  const { modeKey, plannedEndDate } = Selectors.Fasting.getState(state);
  if (Selectors.Global.selectIsFasting(state)) return time.isBefore(plannedEndDate);
  const begun = time.diff(plannedEndDate, 'hours', true);
  return hasFasted() && mayLose() && begun >= 0 && begun < fastingModeTable[modeKey].fastingHours;
}

/** Whether the user should get a reminder of that kind at that time. */
export const isWanted = (call: Call, time: Dayjs): boolean =>
  CALLS[call].isDue(time) && (!!CALLS[call].isAllowedInFast || !isFastTime(time));

/** Changes whenever a reminder of today has to be scheduled or cancelled. */
export const selectWantedToday = () => {
  const now = dayjs();
  return (Object.keys(CALLS) as Call[]).filter(call => CALLS[call].isDue(now)).join();
};
