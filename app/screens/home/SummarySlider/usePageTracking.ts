/*
 * Converts scroll offsets into a page index, kept once as state for rendering and once as a ref
 * for haptics. The two differ during a swipe: the state follows the nearest page, and the ref
 * waits until scrolling ends.
 */
import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { getScrollOffset } from '@/app/ui/charts/useInitialScroll';
import { Haptics } from '@/app/ui/gestures/Haptics';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Tracks the visible page while scrolling, with haptic feedback when a new one has settled. */
export function usePageTracking(pagesCount: number) {
  const [activePage, setActivePage] = useState(0);
  // A ref, as a change of it needs no render.
  const settledPage = useRef(0);

  // Rounds to the nearest page: with a width of 400, an offset of 590 gives 1 and 610 gives 2. The
  // clamp keeps the index within the pages if the offset lies beyond either end.
  function getPage({ nativeEvent }: ScrollEvent) {
    const page = Math.round(getScrollOffset(nativeEvent) / nativeEvent.layoutMeasurement.width);
    return Math.min(Math.max(page, 0), pagesCount - 1);
  }

  return {
    activePage,
    handleScroll: (event: ScrollEvent) => setActivePage(getPage(event)),
    handleSettled(event: ScrollEvent) {
      const page = getPage(event);
      // A swipe that falls back to the page it started from gives no feedback.
      if (page === settledPage.current) return;
      settledPage.current = page;
      Haptics.tap();
    },
  };
}
