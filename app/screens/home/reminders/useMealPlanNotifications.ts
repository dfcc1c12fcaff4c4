import dayjs, { type Dayjs } from 'dayjs';
import { useMemo } from 'react';
import { type TextKey } from '@/app/locales/assembleTexts';
import { PLAN_ENDING_HOUR, PLAN_ENDING_MINUTE } from '@/app/state/mealPlan/MealPlanConstants';
import { MealSlot } from '@/app/state/mealPlan/records';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { AnalyticsMealPlanTrigger } from '@/framework/events/actions';
import { i18n } from '@/framework/i18n/i18n';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { atTime } from './firstDays';
import { isFastTime, isWanted } from './isWanted';

type ResolvedDays = ReturnType<typeof Selectors.MealPlan.getResolvedDays>;

/** Snacks aren't reminded of. */
const SLOTS = {
  [MealSlot.breakfast]: { hour: 9, minute: 0, call: 'firstMeal' },
  [MealSlot.lunch]: { hour: 12, minute: 30, call: 'lunch' },
  [MealSlot.dinner]: { hour: 17, minute: 30, call: 'dinner' },
} as const;

interface PlanReminder {
  /** Asked anew each time that it is scheduled: the person may have flown. */
  getDate(): Dayjs;
  getDescription(): string;
  isWantedAt?(time: Dayjs): boolean;
  analyticsProps?: Record<string, unknown>;
}

const planReminder = (
  id: string,
  { isWantedAt = () => true, ...reminder }: PlanReminder,
): LocalNotificationItem => ({
  id,
  getTitle: () => i18n.t('mealPlan.banner.title'),
  getIsAvailable: () => reminder.getDate().isAfter(dayjs()) && isWantedAt(reminder.getDate()),
  deeplinkUrl: `trivelon://meal-plan?trigger=${AnalyticsMealPlanTrigger.push}`,
  analyticsProps: { value: id },
  ...reminder,
});

function remindOfMeals(
  { date, meals }: ResolvedDays[number],
  loggedSlots: readonly MealSlot[] = [],
): LocalNotificationItem[] {
  return meals.flatMap(({ slot, dishId, nameKey }) => {
    if (slot === MealSlot.snack || loggedSlots.includes(slot)) return [];
    return planReminder(`meal_plan_${date}_${slot}`, {
      getDescription: () => i18n.t(`mealPlan.push.${slot}`, { name: i18n.t(nameKey as TextKey) }),
      getDate: () => atTime(dayjs(date), SLOTS[slot]),
      isWantedAt: time => !isFastTime(time) && isWanted(SLOTS[slot].call, time),
      analyticsProps: { value: `meal_plan_${slot}`, dishId },
    });
  });
}

function remindOfPlan(
  days: ResolvedDays,
  loggedSlots: Record<string, MealSlot[]>,
  lastForegroundAt: number,
): LocalNotificationItem[] {
  const lastDay = days.at(-1);
  if (!lastDay) return [];

  const getEnd = () =>
    atTime(dayjs(lastDay.date), { hour: PLAN_ENDING_HOUR, minute: PLAN_ENDING_MINUTE });
  const seen = lastForegroundAt || Date.now();
  return [
    ...days.flatMap(day => remindOfMeals(day, loggedSlots[day.date])),
    planReminder('meal_plan_come_back', {
      getDescription: () => i18n.t('mealPlan.push.comeBack'),
      getDate: () => dayjs(seen).add(2, 'days').hour(12).startOf('hour'),
      isWantedAt: time => !time.isAfter(getEnd()),
    }),
    planReminder('meal_plan_ending', {
      getDescription: () => i18n.t('mealPlan.push.planEnding'),
      getDate: getEnd,
    }),
  ];
}

/**
 * Reminds of the meals of a started plan, of its end, and of the app after two days without it.
 * None of them is available once the plan is over.
 */
export function useMealPlanNotifications(lastForegroundAt: number): LocalNotificationItem[] {
  const isAccepted = useAppSelector(Selectors.MealPlan.getIsAccepted);
  const days = useAppSelector(Selectors.MealPlan.getResolvedDays);
  const loggedSlots = useAppSelector(Selectors.MealPlan.getLoggedSlots);

  // The present time is part of the list: it mustn't move at each draw.
  return useMemo(
    () => (isAccepted ? remindOfPlan(days, loggedSlots, lastForegroundAt) : []),
    [isAccepted, days, loggedSlots, lastForegroundAt],
  );
}
