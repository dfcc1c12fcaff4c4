import { type HostInstance } from 'react-native';

/** A field that wants the focus has taken it by then. */
const LEAD_MS = 250;
/** In frames: by then what comes late or fades in can be seen, and takes the focus. */
const PATIENCE = 60;

/** What says where one is, the best first. */
const TITLES = ['h1', '[role="progressbar"]', '[role="tab"][aria-selected="true"]'];

let isPressed = false;
for (const type of ['pointerdown', 'pointerup', 'pointercancel']) {
  // Unit tests have no window.
  globalThis.addEventListener?.(type, () => (isPressed = type === 'pointerdown'), {
    capture: true,
  });
}

/** Before the first touch or key, browsers draw the keyboard's ring round whatever takes the focus. */
let isUntouched = true;
for (const type of ['pointerdown', 'keydown']) {
  globalThis.addEventListener?.(type, () => (isUntouched = false), { capture: true, once: true });
}

function hideRing(element: HTMLElement) {
  element.style.outline = 'none';
  element.addEventListener('blur', () => element.style.removeProperty('outline'), { once: true });
}

/** Whether somebody comes upon it who listens, or walks by the Tab key. */
export const isReachable = (element: Element) =>
  element.getClientRects().length > 0 && !element.closest('[aria-hidden="true"], [inert]');

const FOCUSABLE = 'input, textarea, select, button, a[href], [tabindex="0"]';

/** What the Tab key finds under `root`. */
export const getFocusable = (root: Element) =>
  Array.from(root.querySelectorAll<HTMLElement>(FOCUSABLE)).filter(
    element => isReachable(element) && !element.hasAttribute('disabled'),
  );

/** The titles under `root`, the best first. */
export const findTitles = (root: Element) =>
  TITLES.flatMap(kind => Array.from(root.querySelectorAll<HTMLElement>(kind))).filter(isReachable);

/** What stands beside the control that went last, until the focus is somewhere again. */
let findNeighbour: (() => HTMLElement | undefined) | undefined;
export const setFocusFallback = (find: typeof findNeighbour) => (findNeighbour = find);

/** Where somebody goes on whose control has gone: beside it, or at a title. */
export const findFocusFallback = (root: Element) => findNeighbour?.() ?? findTitles(root)[0];

/** Somebody types, on a phone with its keyboard open. */
const isField = (element: Element | null) => !!element?.matches('input, textarea');

/** For content that is about to go. */
export function leaveFocus() {
  const { activeElement } = document;
  if (activeElement instanceof HTMLElement && !isField(activeElement)) activeElement.blur();
}

/** The searches that go on, and whether nobody has asked for them. */
const searches = new Map<object, boolean>();

/** Whether the focus is about to go elsewhere: what is said meanwhile is cut off. */
export const isFocusMoving = () => searches.size > 0;

/** Delays announcements until the returned function is called, for a layer that closes with the focus in it. */
export function expectFocusMove() {
  const move = {};
  searches.set(move, true);
  return () => void searches.delete(move);
}

interface Search {
  /** Only where nobody else looks for a place to go on from. */
  isSpare?: boolean;
  /** Called when nothing was found, or somebody types or has gone on meanwhile. */
  onMissed?: () => void;
}

/** Takes keyboard and screen reader to what `find` gives, unless somebody types or has gone on. */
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
    // A title that is a button would be read twice, once on the way to the button.
    const element = found?.querySelector<HTMLElement>('button') ?? found;
    if (element && element === focused) return stop();
    // A layer that has come round it waits for somebody to go on in it.
    const isAround = element && focused?.contains(element);
    const isPassed = focused !== focusedBefore && focused !== body && !isAround;
    if (isPassed || isField(focused) || patience === 0) {
      stop();
      return onMissed?.();
    }
    // A touch ends where the focus moves under it.
    const isWaiting = isSpare && [...searches.values()].includes(false);
    if (isPressed || isWaiting) return retry(patience);

    // The Tab key goes on from there.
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

/** Gives the focus back where it was, or to the title in front where that has gone or can't be seen. */
export function restoreFocus(element: Element | null) {
  const { body } = document;
  const before = element instanceof HTMLElement && element !== body ? element : undefined;
  if (!isPressed) before?.focus({ preventScroll: true });
  if (document.activeElement !== body) return;
  focusWhenSeen(() => (before && isReachable(before) ? before : findFocusFallback(body)));
}

/** Takes keyboard and screen reader to a text, such as the title of a page that has just come. */
export const setAccessibilityFocus = (text: HostInstance) =>
  focusWhenSeen(() => text as unknown as HTMLElement);
