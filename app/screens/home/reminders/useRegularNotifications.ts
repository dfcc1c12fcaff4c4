import dayjs, { type Dayjs } from 'dayjs';
import { useMemo } from 'react';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { RandomUtils } from '@/framework/experiments/RandomUtils';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { atTime, readFirstMealTime } from './firstDays';
import { gptReminder, type ReminderText } from './gptReminder';

const TIPS = ['gpt_breakfast', 'gpt_track_calories'].flatMap(kind =>
  Array.from({ length: 20 }, (_, at) => `${kind}_${at + 1}` as ReminderText),
);

/** Without a series, tips begin this long after the first launch. */
const HOURS_WITHOUT_TIPS = 73;

const shuffleTips = () =>
  RandomUtils.getUniqueIntegers(0, TIPS.length - 1, TIPS.length).flatMap(at => TIPS[at] ?? []);

/** The day of the first tip: today, or a coming day while the newcomer has other reminders. */
function findFirstTipDay(series: readonly LocalNotificationItem[], firstLaunchDate: string): Dayjs {
  const now = dayjs();
  const lastOfSeries = series.at(-1);
  if (lastOfSeries) {
    const last = dayjs(lastOfSeries.getDate());
    return now.diff(last, 'hours') > 0 ? now : last.add(1, 'day');
  }
  const firstLaunch = dayjs(firstLaunchDate);
  return now.diff(firstLaunch, 'hours') > HOURS_WITHOUT_TIPS
    ? now
    : firstLaunch.add(HOURS_WITHOUT_TIPS, 'hours');
}

/** A tip a day, in random order, after the series of the first days. */
export function useRegularNotifications(
  series: readonly LocalNotificationItem[],
): LocalNotificationItem[] {
  const firstMealTime = useAppSelector(
    state => Selectors.UserProperties.getState(state).firstMealTime,
  );
  const firstLaunchDate = useAppSelector(
    state => Selectors.Feedback.getState(state).firstLaunchDate,
  );

  // Drawn anew, the tips are another plan, which has to be handed over.
  return useMemo(() => {
    const first = atTime(
      findFirstTipDay(series, firstLaunchDate),
      readFirstMealTime(firstMealTime, 11),
    );
    return shuffleTips().map((tip, day) =>
      gptReminder(tip, first.add(day, 'day'), { analyticsProps: { value: tip } }),
    );
  }, [series, firstMealTime, firstLaunchDate]);
}
