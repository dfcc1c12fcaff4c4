import dayjs from 'dayjs';
import { useMemo } from 'react';
import { type TextKey } from '@/app/locales/assembleTexts';
import { PLAN_ENDING_HOUR, PLAN_ENDING_MINUTE } from '@/app/state/mealPlan/MealPlanConstants';
import { MealSlot } from '@/app/state/mealPlan/records';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { AnalyticsMealPlanTrigger } from '@/framework/events/actions';
import { i18n } from '@/framework/i18n/i18n';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { isBeforeFastEnd } from './fastEnd';
import { atTime } from './firstDays';

type ResolvedDays = ReturnType<typeof Selectors.MealPlan.getResolvedDays>;

/** Snacks aren't reminded of. */
const SLOT_TIMES = {
  [MealSlot.breakfast]: { hour: 9, minute: 0 },
  [MealSlot.lunch]: { hour: 12, minute: 30 },
  [MealSlot.dinner]: { hour: 17, minute: 30 },
};

const planReminder = (
  id: string,
  reminder: Pick<LocalNotificationItem, 'getDescription' | 'getDate' | 'getIsAvailable'>,
  analyticsProps: Record<string, unknown> = { value: id },
): LocalNotificationItem => ({
  id,
  getTitle: () => i18n.t('mealPlan.banner.title'),
  deeplinkUrl: `trivelon://meal-plan?trigger=${AnalyticsMealPlanTrigger.push}`,
  analyticsProps,
  ...reminder,
});

function remindOfMeals(
  { date, meals }: ResolvedDays[number],
  loggedSlots: readonly MealSlot[] = [],
): LocalNotificationItem[] {
  return meals.flatMap(({ slot, dishId, nameKey }) => {
    if (slot === MealSlot.snack || loggedSlots.includes(slot)) return [];
    const time = atTime(dayjs(date), SLOT_TIMES[slot]);
    return planReminder(
      `meal_plan_${date}_${slot}`,
      {
        getDescription: () => i18n.t(`mealPlan.push.${slot}`, { name: i18n.t(nameKey as TextKey) }),
        getDate: () => time,
        getIsAvailable: () => time.isAfter(dayjs()) && !isBeforeFastEnd(time),
      },
      { value: `meal_plan_${slot}`, dishId },
    );
  });
}

function remindOfPlan(
  days: ResolvedDays,
  loggedSlots: Record<string, MealSlot[]>,
  lastForegroundAt: number,
): LocalNotificationItem[] {
  const lastDay = days.at(-1);
  if (!lastDay) return [];

  const end = atTime(dayjs(lastDay.date), { hour: PLAN_ENDING_HOUR, minute: PLAN_ENDING_MINUTE });
  const comeBack = dayjs(lastForegroundAt || undefined)
    .add(2, 'days')
    .hour(12)
    .startOf('hour');
  return [
    ...days.flatMap(day => remindOfMeals(day, loggedSlots[day.date])),
    planReminder('meal_plan_come_back', {
      getDescription: () => i18n.t('mealPlan.push.comeBack'),
      getDate: () => comeBack,
      getIsAvailable: () => comeBack.isAfter(dayjs()) && !comeBack.isAfter(end),
    }),
    planReminder('meal_plan_ending', {
      getDescription: () => i18n.t('mealPlan.push.planEnding'),
      getDate: () => end,
      getIsAvailable: () => end.isAfter(dayjs()),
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
