import { useLayoutEffect, useRef } from 'react';
import { type NativeScrollEvent, type ScrollView } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { useMousePaging } from '@/app/ui/gestures/useMousePaging';

/** A row that opens at its end, in both reading directions, and again when it grows or shrinks. */
export function useSideScroll(contentWidth: number) {
  const ref = useRef<ScrollView>(null);
  // Browsers count a row that begins at the right below zero.
  const end = useIsRightToLeft() ? -contentWidth : contentWidth;
  useLayoutEffect(() => ref.current?.scrollTo({ x: end, animated: false }), [end]);
  useMousePaging(ref, false);
  return { ref, onContentSizeChange: undefined };
}

/** How far the row is scrolled from the side where it begins. */
export const getScrolled = ({ contentOffset }: NativeScrollEvent) => Math.abs(contentOffset.x);
