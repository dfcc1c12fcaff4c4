import dayjs from 'dayjs';
import {
  ExperimentId,
  WeeklyWeightPushes1310ExperimentGroups,
} from '@/framework/experiments/appExperiments';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { i18n } from '@/framework/i18n/i18n';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { atTime } from './firstDays';
import { isInTestGroup } from './isInTestGroup';
import { isWanted } from './isWanted';

/** The next day for it on which the person hasn't weighed in yet. */
function findNext(weekday: number) {
  const now = dayjs();
  const thisWeek = atTime(now.day(weekday).startOf('day'), { hour: 15, minute: 30 });
  const isAhead = thisWeek.isAfter(now) && isWanted('weighing', thisWeek);
  return isAhead ? thisWeek : thisWeek.add(1, 'week');
}

const weighIn = (day: 'monday' | 'friday', weekday: number): LocalNotificationItem => ({
  id: `weekly_weight_push_${day}`,
  getTitle: () => i18n.t(`gptNotifications.weekly_weight_push.${day}.title`),
  getDescription: () => i18n.t(`gptNotifications.weekly_weight_push.${day}.description`),
  getDate: () => findNext(weekday),
  getIsAvailable: () => true,
  repeatType: 'weekly',
  deeplinkUrl: 'trivelon://weight',
  analyticsProps: { value: `weekly_weight_push_${day}` },
});

const weighIns = [weighIn('monday', 1), weighIn('friday', 5)];
const none: LocalNotificationItem[] = [];

/** Invites to the scales twice a week. */
export const useWeeklyWeightNotifications = () =>
  useAppSelector(state => {
    const { test } = WeeklyWeightPushes1310ExperimentGroups;
    const isTried = isInTestGroup(state, ExperimentId.weeklyWeightPushes1310, test);
    return isTried && Selectors.Global.selectMayLose(state) ? weighIns : none;
  });
