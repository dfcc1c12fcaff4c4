import { type HostInstance } from 'react-native';

/** Fields with `autoFocus` have received the focus by then. */
const DELAY_MS = 250;
/** In frames. Elements that render late or fade in are visible by then. */
const MAX_FRAMES = 60;

/** Elements that name the current screen, in order of preference. Some screens have no heading. */
const TITLES = ['h1', '[role="progressbar"]', '[role="tab"][aria-selected="true"]'];

let isPointerDown = false;
for (const type of ['pointerdown', 'pointerup', 'pointercancel']) {
  // Unit tests have no window.
  globalThis.addEventListener?.(type, () => (isPointerDown = type === 'pointerdown'), {
    capture: true,
  });
}

/** Before the first click or key press, browsers show the focus ring for every focused element. */
let isBeforeFirstInteraction = true;
for (const type of ['pointerdown', 'keydown']) {
  globalThis.addEventListener?.(type, () => (isBeforeFirstInteraction = false), {
    capture: true,
    once: true,
  });
}

function hideFocusRing(element: HTMLElement) {
  element.style.outline = 'none';
  element.addEventListener('blur', () => element.style.removeProperty('outline'), { once: true });
}

/** Whether the element can be reached by keyboard or screen reader. */
export const isReachable = (element: Element) =>
  element.getClientRects().length > 0 && !element.closest('[aria-hidden="true"], [inert]');

const FOCUSABLE = 'input, textarea, select, button, a[href], [tabindex="0"]';

export const getFocusable = (root: Element) =>
  Array.from(root.querySelectorAll<HTMLElement>(FOCUSABLE)).filter(
    element => isReachable(element) && !element.hasAttribute('disabled'),
  );

/** The titles under `root`, in order of preference. */
export const findTitles = (root: Element) =>
  TITLES.flatMap(selector => Array.from(root.querySelectorAll<HTMLElement>(selector))).filter(
    isReachable,
  );

/** Finds a control next to the one that was removed last, until another element is focused. */
let findFallback: (() => HTMLElement | undefined) | undefined;
export const setFocusFallback = (find: typeof findFallback) => (findFallback = find);

/** Where the focus continues when the focused control is removed: next to it, or at a title. */
export const findFocusFallback = (root: Element) => findFallback?.() ?? findTitles(root)[0];

/** The top modal, or else the page. Everything behind a modal is inert. */
export const getFrontLayer = () =>
  Array.from(document.querySelectorAll('dialog[open]')).at(-1) ?? document.body;

/** A focused text field means that the user is typing, on phones with the keyboard open. */
const isTextField = (element: Element | null) => !!element?.matches('input, textarea');

/** Call this before the focused content is removed. */
export function blurActiveElement() {
  const { activeElement } = document;
  if (activeElement instanceof HTMLElement && !isTextField(activeElement)) activeElement.blur();
}

/** Pending focus requests. The value is true for low-priority ones, which wait for the others. */
const focusRequests = new Map<object, boolean>();

/** Whether a focus change is pending. It would interrupt announcements. */
export const isFocusChangePending = () => focusRequests.size > 0;

interface FocusRequestOptions {
  /** Low priority: waits until no other request is pending. */
  isLowPriority?: boolean;
  /** Called if no element was found, or the user is typing or has moved the focus. */
  onSkipped?: () => void;
}

/**
 * Focuses an element once it is visible, unless the user is typing or has moved the focus. Returns
 * a function that cancels it.
 */
export function focusWhenVisible(
  find: () => HTMLElement | undefined,
  { isLowPriority = false, onSkipped }: FocusRequestOptions = {},
) {
  const focusedBefore = document.activeElement;
  const request = {};
  let frame = 0;
  const retry = (framesLeft: number) => (frame = requestAnimationFrame(() => tryFocus(framesLeft)));

  function tryFocus(framesLeft: number) {
    const { activeElement: focused, body } = document;
    const found = find();
    // A title that contains a button would be read twice, the second time for the button.
    const element = found?.querySelector<HTMLElement>('button') ?? found;
    if (element && element === focused) return stop();
    // An opening modal focuses one of its containers first. The user didn't move the focus then.
    const isInsideFocused = element && focused?.contains(element);
    const hasFocusMoved = focused !== focusedBefore && focused !== body && !isInsideFocused;
    if (hasFocusMoved || isTextField(focused) || framesLeft === 0) {
      stop();
      return onSkipped?.();
    }
    // Moving the focus would cancel the current touch.
    const isWaiting = isLowPriority && [...focusRequests.values()].includes(false);
    if (isPointerDown || isWaiting) return retry(framesLeft);

    // Makes titles focusable. Tab continues from there.
    if (element && element.tabIndex < 0) element.tabIndex = -1;
    if (element && isBeforeFirstInteraction) hideFocusRing(element);
    element?.focus({ preventScroll: true });
    if (element && document.activeElement === element) stop();
    else retry(framesLeft - 1);
  }

  focusRequests.set(request, isLowPriority);
  const timer = setTimeout(tryFocus, DELAY_MS, MAX_FRAMES);
  const stop = () => {
    focusRequests.delete(request);
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  };
  return stop;
}

/** Returns the focus to an element, or to a title if it was removed or is hidden. */
export function restoreFocus(element: Element | null) {
  const { body } = document;
  const target = element instanceof HTMLElement && element !== body ? element : undefined;
  if (!isPointerDown) target?.focus({ preventScroll: true });
  if (document.activeElement !== body) return;
  focusWhenVisible(() =>
    target && isReachable(target) ? target : findFocusFallback(getFrontLayer()),
  );
}

/** Moves the keyboard's and screen reader's focus, for example to a new page's title. */
export const setAccessibilityFocus = (instance: HostInstance) =>
  focusWhenVisible(() => instance as unknown as HTMLElement);
