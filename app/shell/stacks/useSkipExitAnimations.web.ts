import { useLayoutEffect } from 'react';
import { FadeOut, ReduceMotion } from 'react-native-reanimated';

let isScreenLeaving = false;

// The browser would copy each fading part out of a screen that is gone anyway, and measure them all.
Object.defineProperty(FadeOut, 'reduceMotionV', {
  get: () => (isScreenLeaving ? ReduceMotion.Always : undefined),
});

/** Lets a screen's parts go with the screen, without goodbyes of their own. */
export function useSkipExitAnimations() {
  useLayoutEffect(
    () => () => {
      // What lies within the screen is taken away right after it.
      isScreenLeaving = true;
      queueMicrotask(() => (isScreenLeaving = false));
    },
    [],
  );
}
