import { useLayoutEffect } from 'react';
import { FadeOut, ReduceMotion } from 'react-native-reanimated';

let isScreenUnmounting = false;

// Reanimated skips animations whose internal property `reduceMotionV` is `Always`. Otherwise the
// browser copies and measures each fading element, even when its screen is removed.
Object.defineProperty(FadeOut, 'reduceMotionV', {
  get: () => (isScreenUnmounting ? ReduceMotion.Always : undefined),
});

/** Skips the exit animations of elements that are removed together with their screen. */
export function useSkipExitAnimations() {
  useLayoutEffect(
    () => () => {
      // The elements within the screen are removed right after it.
      isScreenUnmounting = true;
      queueMicrotask(() => (isScreenUnmounting = false));
    },
    [],
  );
}
