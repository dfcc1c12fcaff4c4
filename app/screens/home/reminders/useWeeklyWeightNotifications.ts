import dayjs from 'dayjs';
import {
  ExperimentId,
  WeeklyWeightPushes1310ExperimentGroups,
} from '@/framework/experiments/appExperiments';
import { useAppSelector } from '@/app/state/store';
import { i18n } from '@/framework/i18n/i18n';
import { atTime } from './newUserSchedule';
import { isInTestGroup } from './isInTestGroup';
import { isReminderRelevant } from './isReminderRelevant';
import { type Reminder } from './reminder';

/** Skips this week if its time has passed or the user has already logged a weight that day. */
function getNextDate(weekday: number) {
  const now = dayjs();
  const thisWeek = atTime(now.day(weekday).startOf('day'), { hour: 15, minute: 30 });
  const isStillNeeded = thisWeek.isAfter(now) && isReminderRelevant('weighing', thisWeek);
  return isStillNeeded ? thisWeek : thisWeek.add(1, 'week');
}

const createWeightReminder = (day: 'monday' | 'friday', weekday: number): Reminder => ({
  purpose: 'weighing',
  id: `weekly_weight_push_${day}`,
  getTitle: () => i18n.t(`gptNotifications.weekly_weight_push.${day}.title`),
  getDescription: () => i18n.t(`gptNotifications.weekly_weight_push.${day}.description`),
  getDate: () => getNextDate(weekday),
  repeatType: 'weekly',
  deeplinkUrl: 'trivelon://weight',
  analyticsProps: { value: `weekly_weight_push_${day}` },
});

const WEIGHT_REMINDERS = [createWeightReminder('monday', 1), createWeightReminder('friday', 5)];
const NO_REMINDERS: Reminder[] = [];

export const useWeeklyWeightNotifications = () =>
  useAppSelector(state => {
    const { test } = WeeklyWeightPushes1310ExperimentGroups;
    return isInTestGroup(state, ExperimentId.weeklyWeightPushes1310, test)
      ? WEIGHT_REMINDERS
      : NO_REMINDERS;
  });
