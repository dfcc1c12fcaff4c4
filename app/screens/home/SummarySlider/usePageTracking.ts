import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { getDistanceFromStart } from './getDistanceFromStart';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Knows the page in sight while the finger moves, and taps when another one has settled. */
export function usePageTracking(pagesCount: number) {
  const isRightToLeft = useIsRightToLeft();
  const [activePage, setActivePage] = useState(0);
  const settledPage = useRef(0);

  function getPage({ nativeEvent: { contentOffset, layoutMeasurement } }: ScrollEvent) {
    const { width } = layoutMeasurement;
    const farthest = (pagesCount - 1) * width;
    const distance = getDistanceFromStart(contentOffset.x, farthest, isRightToLeft);
    return Math.min(Math.max(Math.round(distance / width), 0), pagesCount - 1);
  }

  return {
    activePage,
    handleScroll: (event: ScrollEvent) => setActivePage(getPage(event)),
    handleSettled(event: ScrollEvent) {
      const page = getPage(event);
      if (page === settledPage.current) return;
      settledPage.current = page;
      Haptics.tap();
    },
  };
}
