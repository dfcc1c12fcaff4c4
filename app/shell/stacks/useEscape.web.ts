import { useEffect, useEffectEvent } from 'react';
import { isCovered } from '@/app/ui/overlay';

/** Calls `onEscape` for the Escape key, unless something above the screens has used it. */
export function useEscape(onEscape: () => void) {
  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    const isFree = !event.defaultPrevented && !event.isComposing && !isCovered();
    if (event.key === 'Escape' && isFree) onEscape();
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => handleKey(event);
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, []);
}
