import { useEffect, useEffectEvent } from 'react';
import { isModalOpen } from '@/app/ui/overlay';

/** Handles the Escape key, unless a modal is open, which handles it itself. */
export function useEscape(onEscape: () => void) {
  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.isComposing && !isModalOpen()) onEscape();
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => handleKey(event);
    // Text fields stop the event's propagation, so it is handled in the capture phase.
    document.addEventListener('keydown', listener, { capture: true });
    return () => document.removeEventListener('keydown', listener, { capture: true });
  }, []);
}
