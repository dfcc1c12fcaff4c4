import dayjs, { type Dayjs } from 'dayjs';
import { useMemo } from 'react';
import { type TextKey } from '@/app/locales/buildTranslations';
import { PLAN_ENDING_HOUR, PLAN_ENDING_MINUTE } from '@/app/state/mealPlan/MealPlanConstants';
import { MealSlot } from '@/app/state/mealPlan/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { AnalyticsMealPlanTrigger } from '@/framework/events/actions';
import { i18n } from '@/framework/i18n/i18n';
import { atTime } from './newUserSchedule';
import { type Reminder } from './reminder';

type ResolvedDays = ReturnType<typeof Selectors.MealPlan.getResolvedDays>;

const SLOT_REMINDERS = {
  [MealSlot.breakfast]: { hour: 9, minute: 0, purpose: 'firstMeal' },
  [MealSlot.lunch]: { hour: 12, minute: 30, purpose: 'lunch' },
  [MealSlot.dinner]: { hour: 17, minute: 30, purpose: 'dinner' },
} as const;

interface PlanReminder extends Pick<
  Reminder,
  'purpose' | 'getDescription' | 'getIsAvailable' | 'analyticsProps'
> {
  /** Evaluated when the reminder is scheduled, since the time zone may have changed. */
  getDate(): Dayjs;
}

const createMealPlanReminder = (
  id: string,
  { getIsAvailable = () => true, ...reminder }: PlanReminder,
): Reminder => ({
  id,
  getTitle: () => i18n.t('mealPlan.banner.title'),
  deeplinkUrl: `trivelon://meal-plan?trigger=${AnalyticsMealPlanTrigger.push}`,
  analyticsProps: { value: id },
  ...reminder,
  getIsAvailable: () => reminder.getDate().isAfter(dayjs()) && getIsAvailable(),
});

function createMealReminders(
  { date, meals }: ResolvedDays[number],
  loggedSlots: readonly MealSlot[] = [],
): Reminder[] {
  return meals.flatMap(({ slot, dishId, nameKey }) => {
    if (slot === MealSlot.snack || loggedSlots.includes(slot)) return [];
    return createMealPlanReminder(`meal_plan_${date}_${slot}`, {
      purpose: SLOT_REMINDERS[slot].purpose,
      getDescription: () => i18n.t(`mealPlan.push.${slot}`, { name: i18n.t(nameKey as TextKey) }),
      getDate: () => atTime(dayjs(date), SLOT_REMINDERS[slot]),
      analyticsProps: { value: `meal_plan_${slot}`, dishId },
    });
  });
}

function createPlanReminders(
  days: ResolvedDays,
  loggedSlots: Record<string, MealSlot[]>,
  lastForegroundAt: number,
): Reminder[] {
  const lastDay = days.at(-1);
  if (!lastDay) return [];

  const getPlanEnd = () =>
    atTime(dayjs(lastDay.date), { hour: PLAN_ENDING_HOUR, minute: PLAN_ENDING_MINUTE });
  // 0 until the app returns from the background.
  const lastActiveAt = lastForegroundAt || Date.now();
  const getComeBackDate = () => dayjs(lastActiveAt).add(2, 'days').hour(12).startOf('hour');
  return [
    ...days.flatMap(day => createMealReminders(day, loggedSlots[day.date])),
    createMealPlanReminder('meal_plan_come_back', {
      purpose: 'mealPlan',
      getDescription: () => i18n.t('mealPlan.push.comeBack'),
      getDate: getComeBackDate,
      getIsAvailable: () => !getComeBackDate().isAfter(getPlanEnd()),
    }),
    createMealPlanReminder('meal_plan_ending', {
      purpose: 'mealPlan',
      getDescription: () => i18n.t('mealPlan.push.planEnding'),
      getDate: getPlanEnd,
    }),
  ];
}

/** Reminders for the meals and the end of an accepted plan, and for coming back to it. */
export function useMealPlanNotifications(lastForegroundAt: number): Reminder[] {
  const isAccepted = useAppSelector(Selectors.MealPlan.getIsAccepted);
  const days = useAppSelector(Selectors.MealPlan.getResolvedDays);
  const loggedSlots = useAppSelector(Selectors.MealPlan.getLoggedSlots);

  // Memoized: the list contains the current time, which would differ on every render.
  return useMemo(
    () => (isAccepted ? createPlanReminders(days, loggedSlots, lastForegroundAt) : []),
    [isAccepted, days, loggedSlots, lastForegroundAt],
  );
}
