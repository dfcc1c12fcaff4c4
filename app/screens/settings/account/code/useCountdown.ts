import { useEffect, useState } from 'react';

const startAt = (seconds: number) => {
  const now = Date.now();
  return { now, end: now + seconds * 1000 };
};

/** Seconds that run down by the clock: timers stand still while people read a code in another app. */
export function useCountdown(seconds: number) {
  const [{ now, end }, setTimes] = useState(() => startAt(seconds));

  useEffect(() => {
    const timer = setInterval(() => setTimes(times => ({ ...times, now: Date.now() })), 1000);
    return () => clearInterval(timer);
  }, []);

  return {
    secondsLeft: Math.max(0, Math.ceil((end - now) / 1000)),
    restart: (from: number) => setTimes(startAt(from)),
  };
}
