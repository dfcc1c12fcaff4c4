import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { toDayKey } from '@/app/state/dates';

const MINUTE_MS = 60_000;

/**
 * Checks the day every minute. A timer until midnight would be late if the computer sleeps, which
 * pauses timers, and browsers don’t always report that it woke up.
 */
function subscribe(onChange: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  function check() {
    onChange();
    timer = setTimeout(check, MINUTE_MS - (Date.now() % MINUTE_MS));
  }
  check();
  const appState = AppState.addEventListener('change', onChange);
  return () => {
    clearTimeout(timer);
    appState.remove();
  };
}

const getToday = () => toDayKey();

/** Today's day key. Updates at midnight, or when the app returns to the foreground. */
export const useTodayDate = (): string => useSyncExternalStore(subscribe, getToday, getToday);
