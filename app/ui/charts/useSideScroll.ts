import { useRef } from 'react';
import { I18nManager, type NativeScrollEvent, type ScrollView } from 'react-native';
import { isAndroid } from '@/platform/os';

/** Android counts from the left also where all else begins at the right. */
const isCountedFromEnd = isAndroid() && I18nManager.isRTL;

/** A row that opens at its end, in both reading directions, and again when it grows or shrinks. */
export function useSideScroll(_contentWidth: number) {
  const ref = useRef<ScrollView>(null);

  function openAtEnd() {
    if (isCountedFromEnd) ref.current?.scrollTo({ x: 0, animated: false });
    else ref.current?.scrollToEnd({ animated: false });
  }

  return { ref, onContentSizeChange: openAtEnd };
}

/** How far the row is scrolled from the side where it begins. */
export const getScrolled = ({
  contentOffset,
  contentSize,
  layoutMeasurement,
}: NativeScrollEvent) =>
  isCountedFromEnd
    ? contentSize.width - layoutMeasurement.width - contentOffset.x
    : contentOffset.x;
