import { useLayoutEffect, useRef } from 'react';
import { type NativeScrollEvent, type ScrollView } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { useMouseDragScroll } from '@/app/ui/gestures/useMouseDragScroll';

/**
 * A row that opens scrolled by `opening` from the side where it begins, and again when its opening moves
 * or its content grows. At its end it is scrolled by `whole`.
 */
export function useInitialScroll(opening: number, whole: number) {
  const ref = useRef<ScrollView>(null);
  // Browsers count a row that begins at the right below zero.
  const x = useIsRightToLeft() ? -opening : opening;
  useLayoutEffect(() => ref.current?.scrollTo({ x, animated: false }), [x, whole]);
  useMouseDragScroll(ref, false);
  return { ref, onContentSizeChange: undefined };
}

/** How far the row is scrolled from the side where it begins. */
export const getScrollOffset = ({ contentOffset }: NativeScrollEvent) => Math.abs(contentOffset.x);
