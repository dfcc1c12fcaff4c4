import { useEffect, useEffectEvent } from 'react';
import { type PageProps } from '@/app/ui/pageEngine';

/** Continues to the next page after a delay, unless the user leaves the page first. */
export function useAutoAdvance({ pageKey, nextPage, analyticEvents }: PageProps, delayMs: number) {
  const advance = useEffectEvent(() => {
    analyticEvents.action(pageKey);
    nextPage();
  });

  useEffect(() => {
    const timer = setTimeout(() => advance(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);
}
