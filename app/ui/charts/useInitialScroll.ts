import { useEffect, useRef } from 'react';
import { I18nManager, type NativeScrollEvent, type ScrollView } from 'react-native';

/** Scrolls to `opening` on mount and when it changes. `whole` is the maximum scroll offset. */
export function useInitialScroll(opening: number, whole: number) {
  const ref = useRef<ScrollView>(null);
  // On phones, the offset counts from the left in right-to-left layouts too.
  const x = I18nManager.isRTL ? whole - opening : opening;
  const open = () => ref.current?.scrollTo({ x, animated: false });
  useEffect(open, [x]);
  return { ref, onContentSizeChange: open };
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
