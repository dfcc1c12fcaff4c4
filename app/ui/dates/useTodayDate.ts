import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { useAppState } from '@/framework/utils/useAppState';
import { toDayKey } from '@/app/state/dates';

const look = () => ({ day: toDayKey() });

/** `startOf` is applied twice, since clocks may go back at midnight and repeat the last hour. */
const findNextDay = () => dayjs().startOf('day').add(1, 'day').startOf('day');

/** Today's day key. Updates at midnight, or when the app returns to the foreground. */
export function useTodayDate(): string {
  const [seen, setSeen] = useState(look);

  // A new object restarts the timer, which doesn't run while the phone sleeps.
  useAppState({ onForeground: () => setSeen(look()) });
  useEffect(() => {
    const timer = setTimeout(() => setSeen(look()), findNextDay().diff());
    return () => clearTimeout(timer);
  }, [seen]);

  return seen.day;
}
