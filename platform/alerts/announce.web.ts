import {
  findTitles,
  focusWhenSeen,
  isFocusMoving,
  leaveFocus,
} from '@/platform/device/setAccessibilityFocus.web';

const HIDDEN = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

/** Some screen readers miss words that come together with the place where they stand. */
const LEAD_MS = 100;
/** By then they have been read out, and whoever walks through the page mustn't find them. */
const KEPT_MS = 5000;

let place: HTMLElement | undefined;
let stopSeeking = () => {};

function makePlace() {
  const element = document.createElement('div');
  element.setAttribute('aria-live', 'polite');
  element.style.cssText = HIDDEN;
  // Closed, so that who searches the page finds the words once, where they are seen.
  document.body
    .appendChild(document.createElement('div'))
    .attachShadow({ mode: 'closed' })
    .append(element);
  return element;
}

const hasWords = (element: Element | null, words: string) =>
  (element?.ariaLabel ?? element?.textContent) === words;

/** Lets a screen reader say something that the person hasn't moved to. */
export function announce(message: string) {
  place ??= makePlace();
  const line = document.createElement('p');
  line.textContent = message;
  const say = () => {
    if (isFocusMoving()) return void setTimeout(say, LEAD_MS);
    // What has the focus is read anyway.
    if (!hasWords(document.activeElement, message)) place?.append(line);
    setTimeout(() => line.remove(), KEPT_MS);
  };
  setTimeout(say, LEAD_MS);
}

/**
 * Says what comes in place of the content that somebody is on; its title has the same words. The focus
 * goes with that content: the title takes it, and is read out.
 */
export function announceContentChange(message: string) {
  stopSeeking();
  // Else the old content would be read again while it fades.
  leaveFocus();
  stopSeeking = focusWhenSeen(
    () => findTitles(document.body).find(title => hasWords(title, message)),
    {
      onMissed: () => announce(message),
    },
  );
}
