import { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

// Asked when reminders are scheduled, which is whenever something has been done.

/** What a reminder calls somebody to, if it is something that they can have done before. */
export type Call = 'firstMeal' | 'lunch' | 'dinner' | 'fasting' | 'weighing' | 'losing';

function hasEatenSince(time: Dayjs): boolean {
  const since = time.format(DATE_TIME_STRING_FORMAT);
  const day = Selectors.MealsDiary.selectById(store.getState(), toDayKey(time));
  return !!day?.meals.some(meal => meal.macrosTotal.kcal > 0 && meal.datetime >= since);
}

const hasWeighedOn = (day: Dayjs): boolean =>
  !!Selectors.Weights.selectById(store.getState(), toDayKey(day));

const mayLose = () => Selectors.Global.selectMayLose(store.getState());
const hasFasted = () =>
  Selectors.UserProperties.getState(store.getState()).isFastingOnboardingCompleted;

const CALLS: Record<Call, (time: Dayjs) => boolean> = {
  firstMeal: time => !hasEatenSince(time.startOf('day')),
  lunch: time => !hasEatenSince(time.startOf('day').hour(11)),
  dinner: time => !hasEatenSince(time.startOf('day').hour(16)),
  fasting: () => mayLose() && !hasFasted(),
  weighing: time => mayLose() && !hasWeighedOn(time),
  losing: mayLose,
};

/** Whether the person is still to be called to it at that time. */
export const isWanted = (call: Call, time: Dayjs): boolean => CALLS[call](time);

/** Whether the person fasts at that time, or is to by their plan: many tell only later that they do. */
export function isFastTime(time: Dayjs): boolean {
  const state = store.getState();
  const { modeKey, plannedEndDate } = Selectors.Fasting.getState(state);
  if (Selectors.Global.selectIsFasting(state)) return time.isBefore(plannedEndDate);
  const begun = time.diff(plannedEndDate, 'hours', true);
  return hasFasted() && mayLose() && begun >= 0 && begun < fastingModeTable[modeKey].fastingHours;
}
