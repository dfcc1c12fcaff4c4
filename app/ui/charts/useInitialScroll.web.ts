import { useLayoutEffect, useRef } from 'react';
import { type NativeScrollEvent, type ScrollView } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { useMouseDragScroll } from '@/app/ui/gestures/useMouseDragScroll';

/** Scrolls to `initialOffset` on mount and when it changes. */
export function useInitialScroll(initialOffset: number, maxOffset: number) {
  const ref = useRef<ScrollView>(null);
  // In right-to-left layouts, browsers use negative scroll offsets.
  const x = useIsRightToLeft() ? -initialOffset : initialOffset;
  useLayoutEffect(() => ref.current?.scrollTo({ x, animated: false }), [x, maxOffset]);
  useMouseDragScroll(ref, false);
  return { ref, onContentSizeChange: undefined };
}

/** Scroll offset from the start edge. */
export const getScrollOffset = ({ contentOffset }: NativeScrollEvent) => Math.abs(contentOffset.x);
