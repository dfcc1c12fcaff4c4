import { useEffect, useEffectEvent } from 'react';
import { type PageProps } from '@/app/ui/pageEngine';

/** Goes on from a page by itself after a while, unless it was left before. */
export function useAutoAdvance({ pageKey, nextPage, analyticEvents }: PageProps, afterMs: number) {
  const advance = useEffectEvent(() => {
    analyticEvents.action(pageKey);
    nextPage();
  });

  useEffect(() => {
    const timer = setTimeout(() => advance(), afterMs);
    return () => clearTimeout(timer);
  }, [afterMs]);
}
