/*
 * Gives each reminder a time and moves those that aren't weekly apart in steps of five minutes.
 * Items are handled in list order, and the result has the same order.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { type LocalNotificationItem } from './LocalNotificationItem';

export interface TimedItem {
  item: LocalNotificationItem;
  time: Dayjs;
}

const GAP_MINUTES = 5;
const MINUTE_MS = 60_000;

const isClose = (one: Dayjs, other: Dayjs) => Math.abs(one.diff(other)) < MINUTE_MS;

/**
 * Compares with the nearest repetition: a weekly time on March 11 at 15:30 is moved one week to
 * check March 18 at 15:29:30, which is 30 seconds away.
 */
const isCloseToWeekly = (weekly: Dayjs, time: Dayjs) =>
  isClose(weekly.add(Math.round(time.diff(weekly, 'weeks', true)), 'weeks'), time);

/** If two items fire within a minute, the later one in the list is delayed. Weekly items keep their time. */
export function staggerNotifications(items: readonly LocalNotificationItem[]): TimedItem[] {
  const isWeekly = ({ repeatType }: LocalNotificationItem) => repeatType === 'weekly';
  // Collected up front, so weekly times count even if they come later in the list.
  const weekly = items.filter(isWeekly).map(item => dayjs(item.getDate()));
  const takenTimes: Dayjs[] = [];

  return items.map(item => {
    let time = dayjs(item.getDate());
    if (isWeekly(item)) return { item, time };
    const isTaken = () =>
      takenTimes.some(other => isClose(other, time)) ||
      weekly.some(other => isCloseToWeekly(other, time));
    // Repeats because the new time may be taken as well.
    while (isTaken()) time = time.add(GAP_MINUTES, 'minutes');
    takenTimes.push(time);
    return { item, time };
  });
}
