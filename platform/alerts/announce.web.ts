import {
  findTitles,
  focusWhenSeen,
  isFocusMoving,
  leaveFocus,
} from '@/platform/device/setAccessibilityFocus.web';

const HIDDEN = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

/** Some screen readers miss text that is added together with its live region. */
const LEAD_MS = 100;
/** Removed after it has been read out, so that users don't find it when they navigate the page. */
const KEPT_MS = 5000;

let place: HTMLElement | undefined;
let stopSeeking = () => {};

function makePlace() {
  const element = document.createElement('div');
  element.setAttribute('aria-live', 'polite');
  element.style.cssText = HIDDEN;
  // The closed shadow root hides the message from the browser's page search.
  document.body
    .appendChild(document.createElement('div'))
    .attachShadow({ mode: 'closed' })
    .append(element);
  return element;
}

const hasWords = (element: Element | null, words: string) =>
  (element?.ariaLabel ?? element?.textContent) === words;

/** Announces a message to screen readers without moving the focus. */
export function announce(message: string) {
  place ??= makePlace();
  const line = document.createElement('p');
  line.textContent = message;
  const say = () => {
    if (isFocusMoving()) return void setTimeout(say, LEAD_MS);
    // Screen readers read the focused element anyway.
    if (!hasWords(document.activeElement, message)) place?.append(line);
    setTimeout(() => line.remove(), KEPT_MS);
  };
  setTimeout(say, LEAD_MS);
}

/**
 * Focuses the title of content that replaces the focused one, so that it is read out. `message`
 * must equal that title.
 */
export function announceContentChange(message: string) {
  stopSeeking();
  // Otherwise the old content would be read again while it fades out.
  leaveFocus();
  stopSeeking = focusWhenSeen(
    () => findTitles(document.body).find(title => hasWords(title, message)),
    {
      onMissed: () => announce(message),
    },
  );
}
