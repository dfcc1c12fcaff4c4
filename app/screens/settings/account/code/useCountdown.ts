import { useEffect, useState } from 'react';

const startAt = (seconds: number) => {
  const now = Date.now();
  return { now, end: now + seconds * 1000 };
};

/** Counts down by the clock, since timers are paused while the app is in the background. */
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
