import {
  findFocusFallback,
  findTitles,
  focusWhenVisible,
  getFocusable,
  setFocusFallback,
} from '@/platform/device/setAccessibilityFocus.web';

const screens = new WeakSet<Element>();

/** Returns the innermost screen, since screens can be nested. */
const getScreen = (element: Element | null): Element | null =>
  !element || screens.has(element) ? element : getScreen(element.parentElement);

/** Skips text fields, which would open the keyboard. */
function findNext(screen: HTMLElement, place: Node) {
  return getFocusable(screen).find(
    control =>
      !control.matches('input, textarea') &&
      (place.contains(control) ||
        place.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING),
  );
}

/** Exit animations run on a copy of the element. */
function isFadingOut(element: HTMLElement | null): boolean {
  return !!element && ('isDummy' in element || isFadingOut(element.parentElement));
}

/**
 * When the focused element is removed, e.g. a deleted row, focuses the next control instead of the
 * top of the page. Background screens do so when the user returns.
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
      // React restores the focus to a removed element while it is fading out.
      element.blur();
      return seek(() => findTitles(screen)[0]);
    }
    // Pointer users don't need the focus to be restored.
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
      // A busy button loses the focus while it is disabled.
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
