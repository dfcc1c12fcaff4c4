import { type RefObject, useEffect } from 'react';
import { type ScrollView } from 'react-native';

/** A shorter way is a click. */
const DRAG_LENGTH = 8;
/** Part of a page after which the next one follows. */
const TURNING_SHARE = 0.15;

/** Lets a pressed mouse pull a row along; one of pages then settles on the next of them. */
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
  // The browser would drag pictures and mark texts instead.
  for (const own of ['dragstart', 'selectstart']) {
    pages.addEventListener(own, event => event.preventDefault(), { signal });
  }
  // A drag that ends on a button doesn't press it. Keyboards and screen readers click without detail.
  const swallow = (event: MouseEvent) => {
    if (event.detail > 0 && Math.abs(moved) >= DRAG_LENGTH) event.stopPropagation();
  };
  pages.addEventListener('click', swallow, { signal, capture: true });
}

/** Scrolls sideways by mouse, which can't swipe a scroll view: from page to page, or freely. */
export function useMouseDragScroll(pages: RefObject<ScrollView | null>, isPaged = true) {
  useEffect(() => {
    const node = pages.current?.getScrollableNode() as HTMLElement | undefined;
    const listening = new AbortController();
    if (node) followMouse(node, isPaged, listening.signal);
    return () => listening.abort();
  }, [pages, isPaged]);
}
