import { type RefObject, useEffect } from 'react';
import { type ScrollView } from 'react-native';

/** Shorter movements count as clicks. */
const DRAG_LENGTH = 8;
/** Fraction of a page's width that must be dragged to reach the next page. */
const TURNING_SHARE = 0.15;

/** Scrolls with the mouse while its button is pressed. Paged content then snaps to a page. */
function followMouse(pages: HTMLElement, isPaged: boolean, signal: AbortSignal) {
  let start: { mouse: number; scroll: number } | undefined;
  let moved = 0;

  pages.addEventListener(
    'pointerdown',
    ({ pointerType, button, clientX }) => {
      moved = 0;
      if (pointerType !== 'mouse' || button !== 0) return;
      start = { mouse: clientX, scroll: pages.scrollLeft };
    },
    { signal },
  );
  window.addEventListener(
    'pointermove',
    ({ clientX }) => {
      if (!start) return;
      moved = start.mouse - clientX;
      if (Math.abs(moved) < DRAG_LENGTH) return;
      pages.style.scrollSnapType = 'none';
      pages.scrollLeft = start.scroll + moved;
    },
    { signal },
  );
  window.addEventListener(
    'pointerup',
    () => {
      if (!start) return;
      const width = pages.clientWidth;
      const turned = Math.abs(moved) > width * TURNING_SHARE ? Math.sign(moved) : 0;
      const page = Math.round(start.scroll / width) + turned;
      start = undefined;
      if (isPaged) pages.scrollBy({ left: page * width - pages.scrollLeft, behavior: 'smooth' });
    },
    { signal },
  );
  const snapAgain = () => {
    if (!start) pages.style.scrollSnapType = '';
  };
  pages.addEventListener('scrollend', snapAgain, { signal });
  // Prevents the browser from dragging images and selecting text.
  for (const own of ['dragstart', 'selectstart']) {
    pages.addEventListener(own, event => event.preventDefault(), { signal });
  }
  // Suppresses the click after a drag. Keyboard clicks have a `detail` of 0.
  const swallow = (event: MouseEvent) => {
    if (event.detail > 0 && Math.abs(moved) >= DRAG_LENGTH) event.stopPropagation();
  };
  pages.addEventListener('click', swallow, { signal, capture: true });
}

/** Lets users scroll horizontally by dragging with the mouse, page by page or freely. */
export function useMouseDragScroll(pages: RefObject<ScrollView | null>, isPaged = true) {
  useEffect(() => {
    const node = pages.current?.getScrollableNode() as HTMLElement | undefined;
    const listening = new AbortController();
    if (node) followMouse(node, isPaged, listening.signal);
    return () => listening.abort();
  }, [pages, isPaged]);
}
