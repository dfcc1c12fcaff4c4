import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { useAppState } from '@/framework/utils/useAppState';
import { toDayKey } from '@/app/state/dates';

const readToday = () => ({ day: toDayKey() });

/** `startOf` is applied twice, since clocks may go back at midnight and repeat the last hour. */
const getNextMidnight = () => dayjs().startOf('day').add(1, 'day').startOf('day');

/** Today's day key. Updates at midnight, or when the app returns to the foreground. */
export function useTodayDate(): string {
  const [current, setCurrent] = useState(readToday);

  // A new object restarts the timer, which doesn't run while the phone sleeps.
  useAppState({ onForeground: () => setCurrent(readToday()) });
  useEffect(() => {
    const timer = setTimeout(() => setCurrent(readToday()), getNextMidnight().diff());
    return () => clearTimeout(timer);
  }, [current]);

  return current.day;
}
