import { useEffect, useEffectEvent } from 'react';
import { isModalOpen } from '@/app/ui/overlay';

/** Calls `onEscape` for the Escape key, unless a layer above the screens is open: that handles it. */
export function useEscape(onEscape: () => void) {
  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.isComposing && !isModalOpen()) onEscape();
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => handleKey(event);
    // Text fields stop the event's propagation, so it is caught on its way down.
    document.addEventListener('keydown', listener, { capture: true });
    return () => document.removeEventListener('keydown', listener, { capture: true });
  }, []);
}
