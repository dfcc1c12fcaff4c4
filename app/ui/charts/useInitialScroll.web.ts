import { useLayoutEffect, useRef } from 'react';
import { type NativeScrollEvent, type ScrollView } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { useMouseDragScroll } from '@/app/ui/gestures/useMouseDragScroll';

export function useInitialScroll(initialOffset: number, maxOffset: number) {
  const ref = useRef<ScrollView>(null);
  // In right-to-left layouts, browsers use negative scroll offsets.
  const x = useIsRightToLeft() ? -initialOffset : initialOffset;
  useLayoutEffect(() => ref.current?.scrollTo({ x, animated: false }), [x, maxOffset]);
  useMouseDragScroll(ref);
  return { ref, onContentSizeChange: undefined };
}

export const getScrollOffset = ({ contentOffset }: NativeScrollEvent) => Math.abs(contentOffset.x);
