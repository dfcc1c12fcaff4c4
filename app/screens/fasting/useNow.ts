import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppState } from '@/framework/utils/useAppState';

/** Whole seconds, so that no tick that comes a little late or early skips or repeats one. */
const look = () => Math.floor(Date.now() / 1000) * 1000;

/** The time, anew each second while the screen is in front. */
export function useNow(): number {
  const isFocused = useIsFocused();
  const [now, setNow] = useState(look);
  useAppState({ onForeground: () => setNow(look()) });

  useEffect(() => {
    if (!isFocused) return;
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      setNow(look());
      timer = setTimeout(tick, 1000 - (Date.now() % 1000));
    };
    tick();
    return () => clearTimeout(timer);
  }, [isFocused]);

  return now;
}
