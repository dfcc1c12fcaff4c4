import { type RefObject, useEffect } from 'react';
import { type ScrollView } from 'react-native';

/** Shorter movements count as clicks. */
const DRAG_LENGTH = 8;
/** Fraction of a page's width that must be dragged to reach the next page. */
const PAGE_THRESHOLD = 0.15;

/** Scrolls with the mouse while its button is pressed. Paged content then snaps to a page. */
function addDragListeners(scrollView: HTMLElement, isPaged: boolean, signal: AbortSignal) {
  let start: { mouse: number; scroll: number } | undefined;
  let distance = 0;

  scrollView.addEventListener(
    'pointerdown',
    ({ pointerType, button, clientX }) => {
      distance = 0;
      if (pointerType !== 'mouse' || button !== 0) return;
      start = { mouse: clientX, scroll: scrollView.scrollLeft };
    },
    { signal },
  );
  window.addEventListener(
    'pointermove',
    ({ clientX }) => {
      if (!start) return;
      distance = start.mouse - clientX;
      if (Math.abs(distance) < DRAG_LENGTH) return;
      scrollView.style.scrollSnapType = 'none';
      scrollView.scrollLeft = start.scroll + distance;
    },
    { signal },
  );
  window.addEventListener(
    'pointerup',
    () => {
      if (!start) return;
      const width = scrollView.clientWidth;
      const pageChange = Math.abs(distance) > width * PAGE_THRESHOLD ? Math.sign(distance) : 0;
      const page = Math.round(start.scroll / width) + pageChange;
      start = undefined;
      if (isPaged)
        scrollView.scrollBy({ left: page * width - scrollView.scrollLeft, behavior: 'smooth' });
    },
    { signal },
  );
  const restoreSnapping = () => {
    if (!start) scrollView.style.scrollSnapType = '';
  };
  scrollView.addEventListener('scrollend', restoreSnapping, { signal });
  // Prevents the browser from dragging images and selecting text.
  for (const type of ['dragstart', 'selectstart']) {
    scrollView.addEventListener(type, event => event.preventDefault(), { signal });
  }
  // Suppresses the click after a drag. Keyboard clicks have a `detail` of 0.
  const suppressClick = (event: MouseEvent) => {
    if (event.detail > 0 && Math.abs(distance) >= DRAG_LENGTH) event.stopPropagation();
  };
  scrollView.addEventListener('click', suppressClick, { signal, capture: true });
}

export function useMouseDragScroll(
  scrollView: RefObject<ScrollView | null>,
  { isPaged = false } = {},
) {
  useEffect(() => {
    const node = scrollView.current?.getScrollableNode() as HTMLElement | undefined;
    const controller = new AbortController();
    if (node) addDragListeners(node, isPaged, controller.signal);
    return () => controller.abort();
  }, [scrollView, isPaged]);
}
