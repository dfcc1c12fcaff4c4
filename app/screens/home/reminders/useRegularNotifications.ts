import dayjs, { type Dayjs } from 'dayjs';
import { useMemo } from 'react';
import { toDayKey, toDayNumber } from '@/app/state/dates';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { toBucket } from '@/framework/experiments/groups';
import { atTime, getFirstMealTime } from './newUserSchedule';
import { createReminder, type ReminderTextKey } from './createReminder';
import { type ReminderPurpose } from './isReminderRelevant';
import { type Reminder } from './reminder';

const TIPS = ['gpt_breakfast', 'gpt_track_calories'].flatMap(kind =>
  Array.from({ length: 20 }, (_, index) => `${kind}_${index + 1}` as ReminderTextKey),
);

/** Tips that mention a goal, a weight or eating less. */
const WEIGHT_TIPS: readonly ReminderTextKey[] = [2, 3, 13, 19].map(
  number => `gpt_track_calories_${number}` as ReminderTextKey,
);

function getPurpose(tip: ReminderTextKey): ReminderPurpose {
  if (tip.startsWith('gpt_breakfast')) return 'firstMeal';
  return WEIGHT_TIPS.includes(tip) ? 'weightLoss' : 'logging';
}

/** Without reminders for the first days, tips start this long after the first launch. */
const HOURS_WITHOUT_TIPS = 73;

/** The order depends on the install and is stable: a new shuffle could repeat tips within days. */
function shuffleTips(installId: string) {
  const rank = (tip: ReminderTextKey) => toBucket(`${tip} ${installId}`);
  return [...TIPS].sort((a, b) => rank(a) - rank(b));
}

/**
 * Returns the day of the first tip: today, or the day after the last reminder of the first days.
 */
function findFirstTipDay(firstDaysReminders: readonly Reminder[], firstLaunchDate: string): Dayjs {
  const now = dayjs();
  const lastReminder = firstDaysReminders.at(-1);
  if (lastReminder) {
    const lastTime = dayjs(lastReminder.getDate());
    return now.diff(lastTime, 'hours') > 0 ? now : lastTime.add(1, 'day');
  }
  const firstLaunch = dayjs(firstLaunchDate);
  return now.diff(firstLaunch, 'hours') > HOURS_WITHOUT_TIPS
    ? now
    : firstLaunch.add(HOURS_WITHOUT_TIPS, 'hours');
}

/** One tip per day, after the reminders of the first days. */
export function useRegularNotifications(firstDaysReminders: readonly Reminder[]): Reminder[] {
  const { firstMealTime, uuid } = useAppSelector(Selectors.UserProperties.getState);
  const firstLaunchDate = useAppSelector(
    state => Selectors.Feedback.getState(state).firstLaunchDate,
  );

  // Memoized: the list contains the current time, which would differ on every render.
  return useMemo(() => {
    const firstTipTime = atTime(
      findFirstTipDay(firstDaysReminders, firstLaunchDate),
      getFirstMealTime(firstMealTime, 11),
    );
    const tips = shuffleTips(uuid);
    return tips.flatMap((_, day) => {
      const date = firstTipTime.add(day, 'day');
      const tip = tips[toDayNumber(toDayKey(date)) % tips.length];
      return tip
        ? createReminder(tip, date, { purpose: getPurpose(tip), analyticsProps: { value: tip } })
        : [];
    });
  }, [firstDaysReminders, firstMealTime, firstLaunchDate, uuid]);
}
