import { useEffect, useRef } from 'react';
import { I18nManager, type NativeScrollEvent, type ScrollView } from 'react-native';

/** Scrolls to `initialOffset` on mount and when it changes. */
export function useInitialScroll(initialOffset: number, maxOffset: number) {
  const ref = useRef<ScrollView>(null);
  // On phones, the offset counts from the left in right-to-left layouts too.
  const x = I18nManager.isRTL ? maxOffset - initialOffset : initialOffset;
  const scrollToInitialOffset = () => ref.current?.scrollTo({ x, animated: false });
  useEffect(scrollToInitialOffset, [x]);
  return { ref, onContentSizeChange: scrollToInitialOffset };
}

/** Scroll offset from the start edge. */
export const getScrollOffset = ({
  contentOffset,
  contentSize,
  layoutMeasurement,
}: NativeScrollEvent) =>
  I18nManager.isRTL
    ? contentSize.width - layoutMeasurement.width - contentOffset.x
    : contentOffset.x;
