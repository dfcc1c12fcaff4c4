import { useEffect, useRef } from 'react';
import { I18nManager, type NativeScrollEvent, type ScrollView } from 'react-native';

/**
 * A row that opens scrolled by `opening` from the side where it begins, and again when its opening moves
 * or its content grows. At its end it is scrolled by `whole`.
 */
export function useInitialScroll(opening: number, whole: number) {
  const ref = useRef<ScrollView>(null);
  // Phones count from the left also where all else begins at the right.
  const x = I18nManager.isRTL ? whole - opening : opening;
  const open = () => ref.current?.scrollTo({ x, animated: false });
  useEffect(open, [x]);
  return { ref, onContentSizeChange: open };
}

/** How far the row is scrolled from the side where it begins. */
export const getScrollOffset = ({
  contentOffset,
  contentSize,
  layoutMeasurement,
}: NativeScrollEvent) =>
  I18nManager.isRTL
    ? contentSize.width - layoutMeasurement.width - contentOffset.x
    : contentOffset.x;
