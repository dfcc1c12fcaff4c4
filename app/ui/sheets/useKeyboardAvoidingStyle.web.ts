import { useSyncExternalStore } from 'react';

function subscribe(listener: () => void) {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

/**
 * Pinching makes the visible part smaller too, but that hides nothing behind a keyboard. The window's own
 * height won't do: it grows while a page comes in from the side.
 */
function getKeyboardHeight() {
  const visible = window.visualViewport;
  const { clientHeight } = document.documentElement;
  return visible?.scale === 1 ? Math.max(0, Math.round(clientHeight - visible.height)) : 0;
}

/** Moves a box up with the keyboard, which first covers what lies below the box. */
export function useKeyboardAvoidingStyle(heightBelow = 0) {
  const height = useSyncExternalStore(subscribe, getKeyboardHeight);
  return { paddingBottom: Math.max(0, height - heightBelow) };
}
