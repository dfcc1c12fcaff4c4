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
function findNextControl(screen: HTMLElement, start: Node) {
  return getFocusable(screen).find(
    control =>
      !control.matches('input, textarea') &&
      (start.contains(control) ||
        start.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING),
  );
}

/** Reanimated runs exit animations on a copy of the element, which has the property `isDummy`. */
function isFadingOut(element: HTMLElement | null): boolean {
  return !!element && ('isDummy' in element || isFadingOut(element.parentElement));
}

/**
 * When the focused element is removed, e.g. a deleted row, focuses the next control instead of the
 * top of the page. Background screens do so when the user returns.
 */
export function recoverLostFocus(screen: HTMLElement) {
  let lastFocused: HTMLElement | undefined;
  let cancelFocus = () => {};

  const scheduleFocus = (find: () => HTMLElement | undefined) => {
    cancelFocus();
    cancelFocus = focusWhenVisible(find, { isLowPriority: true });
  };

  function handleFocusIn({ target }: FocusEvent) {
    const element = target as HTMLElement;
    lastFocused = undefined;
    setFocusFallback(undefined);
    if (getScreen(element) !== screen) return;
    if (isFadingOut(element)) {
      // React restores the focus to a removed element while it is fading out.
      element.blur();
      return scheduleFocus(() => findTitles(screen)[0]);
    }
    // Pointer users don't need the focus to be restored.
    if (element.matches(':focus-visible')) lastFocused = element;
  }

  const observer = new MutationObserver(changes => {
    const previous = lastFocused;
    if (!previous) return;
    const removal = changes.find(({ removedNodes }) =>
      Array.from(removedNodes).some(node => node.contains(previous)),
    );
    if (removal && !previous.isConnected) {
      const { previousSibling, target } = removal;
      setFocusFallback(() => {
        // Starts with the element that replaced the removed one, if any.
        const next = previousSibling?.isConnected && previousSibling.nextSibling;
        return findNextControl(screen, next || target);
      });
    }
    const { activeElement, body } = document;
    if (screen.inert || (activeElement !== body && activeElement !== previous)) return;

    if (previous.isConnected && !previous.closest('[inert]')) {
      // A busy button loses the focus while it is disabled.
      const isEnabledAgain =
        changes.some(({ target }) => target === previous) && !previous.matches(':disabled');
      if (isEnabledAgain) previous.focus({ preventScroll: true });
      return;
    }
    lastFocused = undefined;
    if (previous.isConnected) return scheduleFocus(() => findNextControl(screen, previous));
    if (removal) scheduleFocus(() => findFocusFallback(screen));
  });

  screens.add(screen);
  screen.addEventListener('focusin', handleFocusIn);
  observer.observe(screen, {
    childList: true,
    subtree: true,
    attributeFilter: ['disabled', 'inert'],
  });
  return () => {
    screen.removeEventListener('focusin', handleFocusIn);
    observer.disconnect();
    cancelFocus();
  };
}
