import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { useAppState } from '@/framework/utils/useAppState';
import { toDayKey } from '@/app/state/dates';

const look = () => ({ day: toDayKey() });

/** Where the clocks go back at midnight, the last hour of a day comes twice. */
const findNextDay = () => dayjs().startOf('day').add(1, 'day').startOf('day');

/** Today's day key: it turns at midnight, or at the latest when the app is opened again. */
export function useTodayDate(): string {
  const [seen, setSeen] = useState(look);

  // Each look arms the timer anew: it stood still while the phone slept.
  useAppState({ onForeground: () => setSeen(look()) });
  useEffect(() => {
    const timer = setTimeout(() => setSeen(look()), findNextDay().diff());
    return () => clearTimeout(timer);
  }, [seen]);

  return seen.day;
}
