import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { useAppState } from '@/framework/utils/useAppState';
import { toDayKey } from '@/app/state/dates';

const look = () => ({ day: toDayKey() });

/** Today's day key: it turns at midnight, or at the latest when the app is opened again. */
export function useTodayDate(): string {
  const [seen, setSeen] = useState(look);

  // Each look arms the timer anew: it stood still while the phone slept.
  useAppState({ onForeground: () => setSeen(look()) });
  useEffect(() => {
    const timer = setTimeout(() => setSeen(look()), dayjs().endOf('day').diff() + 1);
    return () => clearTimeout(timer);
  }, [seen]);

  return seen.day;
}
