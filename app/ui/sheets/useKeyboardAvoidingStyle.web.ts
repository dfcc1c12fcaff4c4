/*
 * Derives the keyboard's height on the web from how much smaller the visual viewport is than the
 * page, and renders again when it changes.
 */
import { useSyncExternalStore } from 'react';

/**
 * Defined outside the hook, so React doesn't subscribe again on each render.
 */
function subscribe(listener: () => void) {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

/** Ignores pinch zoom. Uses `clientHeight`, since `innerHeight` changes during page transitions. */
function getKeyboardHeight() {
  const viewport = window.visualViewport;
  const { clientHeight } = document.documentElement;
  return viewport?.scale === 1 ? Math.max(0, Math.round(clientHeight - viewport.height)) : 0;
}

/**
 * A page of 800 with 500 visible gives 300; with a `heightBelow` of 40 the padding is 260.
 */
export function useKeyboardAvoidingStyle(heightBelow = 0) {
  const height = useSyncExternalStore(subscribe, getKeyboardHeight);
  return { paddingBottom: Math.max(0, height - heightBelow) };
}
