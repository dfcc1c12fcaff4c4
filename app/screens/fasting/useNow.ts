import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppState } from '@/framework/utils/useAppState';

/** Rounded down to full seconds, so that a late or early timer doesn't skip or repeat one. */
const getCurrentSecond = () => Math.floor(Date.now() / 1000) * 1000;

/** The current time, updated every second while the screen is focused. */
export function useNow(): number {
  const isFocused = useIsFocused();
  const [now, setNow] = useState(getCurrentSecond);
  useAppState({ onForeground: () => setNow(getCurrentSecond()) });

  useEffect(() => {
    if (!isFocused) return;
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      setNow(getCurrentSecond());
      timer = setTimeout(tick, 1000 - (Date.now() % 1000));
    };
    tick();
    return () => clearTimeout(timer);
  }, [isFocused]);

  return now;
}
