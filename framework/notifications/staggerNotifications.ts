import dayjs, { type Dayjs } from 'dayjs';
import { type LocalNotificationItem } from './LocalNotificationItem';

export interface TimedItem {
  item: LocalNotificationItem;
  time: Dayjs;
}

const GAP_MINUTES = 5;

const formatMinute = (time: Dayjs) => time.format('YYYY-MM-DD HH:mm');
const formatMinuteOfWeek = (time: Dayjs) => time.format('d HH:mm');

/** Delays items that would fire in the same minute as another one. Weekly items keep their time. */
export function staggerNotifications(items: readonly LocalNotificationItem[]): TimedItem[] {
  const isWeekly = ({ repeatType }: LocalNotificationItem) => repeatType === 'weekly';
  const weekly = new Set(
    items.filter(isWeekly).map(item => formatMinuteOfWeek(dayjs(item.getDate()))),
  );
  const usedMinutes = new Set<string>();

  return items.map(item => {
    let time = dayjs(item.getDate());
    if (isWeekly(item)) return { item, time };
    while (usedMinutes.has(formatMinute(time)) || weekly.has(formatMinuteOfWeek(time))) {
      time = time.add(GAP_MINUTES, 'minutes');
    }
    usedMinutes.add(formatMinute(time));
    return { item, time };
  });
}
