import { useEffect, useState } from 'react';

const getTimes = (seconds: number) => {
  const now = Date.now();
  return { now, end: now + seconds * 1000 };
};

/** Reads the clock on each tick, since timers are paused while the app is in the background. */
export function useCountdown(seconds: number) {
  const [{ now, end }, setTimes] = useState(() => getTimes(seconds));

  useEffect(() => {
    const timer = setInterval(() => setTimes(times => ({ ...times, now: Date.now() })), 1000);
    return () => clearInterval(timer);
  }, []);

  return {
    secondsLeft: Math.max(0, Math.ceil((end - now) / 1000)),
    restart: (newSeconds: number) => setTimes(getTimes(newSeconds)),
  };
}
