import { type HostInstance } from 'react-native';

/** Fields with `autoFocus` have received the focus by then. */
const LEAD_MS = 250;
/** In frames. Elements that render late or fade in are visible by then. */
const PATIENCE = 60;

/** Elements that name the current screen, in order of preference. */
const TITLES = ['h1', '[role="progressbar"]', '[role="tab"][aria-selected="true"]'];

let isPressed = false;
for (const type of ['pointerdown', 'pointerup', 'pointercancel']) {
  // Unit tests have no window.
  globalThis.addEventListener?.(type, () => (isPressed = type === 'pointerdown'), {
    capture: true,
  });
}

/** Before the first click or key press, browsers show the focus ring for every focused element. */
let isUntouched = true;
for (const type of ['pointerdown', 'keydown']) {
  globalThis.addEventListener?.(type, () => (isUntouched = false), { capture: true, once: true });
}

function hideRing(element: HTMLElement) {
  element.style.outline = 'none';
  element.addEventListener('blur', () => element.style.removeProperty('outline'), { once: true });
}

/** Whether the element can be reached by keyboard or screen reader. */
export const isReachable = (element: Element) =>
  element.getClientRects().length > 0 && !element.closest('[aria-hidden="true"], [inert]');

const FOCUSABLE = 'input, textarea, select, button, a[href], [tabindex="0"]';

/** The tab stops under `root`. */
export const getFocusable = (root: Element) =>
  Array.from(root.querySelectorAll<HTMLElement>(FOCUSABLE)).filter(
    element => isReachable(element) && !element.hasAttribute('disabled'),
  );

/** The titles under `root`, in order of preference. */
export const findTitles = (root: Element) =>
  TITLES.flatMap(kind => Array.from(root.querySelectorAll<HTMLElement>(kind))).filter(isReachable);

/** Finds a control next to the one that was removed last, until another element is focused. */
let findNeighbour: (() => HTMLElement | undefined) | undefined;
export const setFocusFallback = (find: typeof findNeighbour) => (findNeighbour = find);

/** Where the focus continues when the focused control is removed: next to it, or at a title. */
export const findFocusFallback = (root: Element) => findNeighbour?.() ?? findTitles(root)[0];

/** A focused text field means that the user is typing, on phones with the keyboard open. */
const isField = (element: Element | null) => !!element?.matches('input, textarea');

/** Call this before the focused content is removed. */
export function leaveFocus() {
  const { activeElement } = document;
  if (activeElement instanceof HTMLElement && !isField(activeElement)) activeElement.blur();
}

/** Pending focus requests. The value is true for low-priority ones, which wait for the others. */
const searches = new Map<object, boolean>();

/** Whether a focus change is pending. It would interrupt announcements. */
export const isFocusMoving = () => searches.size > 0;

/**
 * Delays announcements until the returned function is called, for a modal that closes with the
 * focus in it.
 */
export function expectFocusMove() {
  const move = {};
  searches.set(move, true);
  return () => void searches.delete(move);
}

interface Search {
  /** Low priority: waits until no other request is pending. */
  isSpare?: boolean;
  /** Called if no element was found, or the user is typing or has moved the focus. */
  onMissed?: () => void;
}

/**
 * Focuses the element that `find` returns once it is visible, unless the user is typing or has
 * moved the focus. Returns a function that cancels it.
 */
export function focusWhenSeen(
  find: () => HTMLElement | undefined,
  { isSpare = false, onMissed }: Search = {},
) {
  const focusedBefore = document.activeElement;
  const search = {};
  let frame = 0;
  const retry = (patience: number) => (frame = requestAnimationFrame(() => take(patience)));

  function take(patience: number) {
    const { activeElement: focused, body } = document;
    const found = find();
    // A title that contains a button would be read twice, the second time for the button.
    const element = found?.querySelector<HTMLElement>('button') ?? found;
    if (element && element === focused) return stop();
    // A modal around the element that just received the focus doesn't count as moved by the user.
    const isAround = element && focused?.contains(element);
    const isPassed = focused !== focusedBefore && focused !== body && !isAround;
    if (isPassed || isField(focused) || patience === 0) {
      stop();
      return onMissed?.();
    }
    // Moving the focus would cancel the current touch.
    const isWaiting = isSpare && [...searches.values()].includes(false);
    if (isPressed || isWaiting) return retry(patience);

    // Makes titles focusable. Tab continues from there.
    if (element && element.tabIndex < 0) element.tabIndex = -1;
    if (element && isUntouched) hideRing(element);
    element?.focus({ preventScroll: true });
    if (element && document.activeElement === element) stop();
    else retry(patience - 1);
  }

  searches.set(search, isSpare);
  const timer = setTimeout(take, LEAD_MS, PATIENCE);
  const stop = () => {
    searches.delete(search);
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  };
  return stop;
}

/** Returns the focus to an element, or to a title if it was removed or is hidden. */
export function restoreFocus(element: Element | null) {
  const { body } = document;
  const before = element instanceof HTMLElement && element !== body ? element : undefined;
  if (!isPressed) before?.focus({ preventScroll: true });
  if (document.activeElement !== body) return;
  focusWhenSeen(() => (before && isReachable(before) ? before : findFocusFallback(body)));
}

/** Moves the keyboard's and screen reader's focus, for example to a new page's title. */
export const setAccessibilityFocus = (text: HostInstance) =>
  focusWhenSeen(() => text as unknown as HTMLElement);
