import { type HostInstance } from 'react-native';

/** A field that wants the focus has taken it by then. */
const LEAD_MS = 250;
/** In frames: by then what comes late or fades in can be seen, and takes the focus. */
const PATIENCE = 60;

/** Takes keyboard and screen reader to what `find` gives, unless somebody types or has gone on. */
export function focusWhenSeen(find: () => HTMLElement | undefined) {
  const focusedBefore = document.activeElement;
  let frame = 0;

  function take(patience: number) {
    const { activeElement: focused, body } = document;
    const isPassed = focused !== focusedBefore && focused !== body;
    if (isPassed || focused?.matches('input, textarea') || patience === 0) return;

    const element = find();
    // The Tab key goes on from there.
    if (element && element.tabIndex < 0) element.tabIndex = -1;
    element?.focus({ preventScroll: true });
    if (!element || document.activeElement !== element) {
      frame = requestAnimationFrame(() => take(patience - 1));
    }
  }

  const timer = setTimeout(take, LEAD_MS, PATIENCE);
  return () => {
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  };
}

/** Takes keyboard and screen reader to a text, such as the title of a page that has just come. */
export const focusText = (text: HostInstance) =>
  focusWhenSeen(() => text as unknown as HTMLElement);
