import {
  findFocusFallback,
  findTitles,
  focusWhenVisible,
  getFocusable,
  setFocusFallback,
} from '@/platform/device/setAccessibilityFocus.web';

const screens = new WeakSet<Element>();

/** The innermost screen: one may lie in another. */
const getScreen = (element: Element | null): Element | null =>
  !element || screens.has(element) ? element : getScreen(element.parentElement);

/** The first control in or after a place, but no field: it would ask for words. */
function findNext(screen: HTMLElement, place: Node) {
  return getFocusable(screen).find(
    control =>
      !control.matches('input, textarea') &&
      (place.contains(control) ||
        place.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING),
  );
}

/** Content that fades out does so as a copy. */
function isFadingOut(element: HTMLElement | null): boolean {
  return !!element && ('isDummy' in element || isFadingOut(element.parentElement));
}

/**
 * Who was on something that has gone, as a deleted row has, goes on beside it and not at the top. What
 * went while the screen lay behind another leaves its neighbour to whoever comes back.
 */
export function recoverLostFocus(screen: HTMLElement) {
  let last: HTMLElement | undefined;
  let stopSeeking = () => {};

  const seek = (find: () => HTMLElement | undefined) => {
    stopSeeking();
    stopSeeking = focusWhenVisible(find, { isLowPriority: true });
  };

  function remember({ target }: FocusEvent) {
    const element = target as HTMLElement;
    last = undefined;
    setFocusFallback(undefined);
    if (getScreen(element) !== screen) return;
    if (isFadingOut(element)) {
      // React gives the focus back to what it has just taken away, as that is still there.
      element.blur();
      return seek(() => findTitles(screen)[0]);
    }
    // A finger or a mouse needs no place to go on from.
    if (element.matches(':focus-visible')) last = element;
  }

  const watch = new MutationObserver(changes => {
    const gone = last;
    if (!gone) return;
    const loss = changes.find(({ removedNodes }) =>
      Array.from(removedNodes).some(node => node.contains(gone)),
    );
    if (loss && !gone.isConnected) {
      const { nextSibling, target } = loss;
      setFocusFallback(() => findNext(screen, nextSibling?.isConnected ? nextSibling : target));
    }
    const { activeElement, body } = document;
    if (screen.inert || (activeElement !== body && activeElement !== gone)) return;

    if (gone.isConnected && !gone.closest('[inert]')) {
      // A busy button loses the focus, and has it again once it is done.
      const isBack = changes.some(({ target }) => target === gone) && !gone.matches(':disabled');
      if (isBack) gone.focus({ preventScroll: true });
      return;
    }
    last = undefined;
    if (gone.isConnected) return seek(() => findNext(screen, gone));
    if (loss) seek(() => findFocusFallback(screen));
  });

  screens.add(screen);
  screen.addEventListener('focusin', remember);
  watch.observe(screen, { childList: true, subtree: true, attributeFilter: ['disabled', 'inert'] });
  return () => {
    screen.removeEventListener('focusin', remember);
    watch.disconnect();
    stopSeeking();
  };
}
