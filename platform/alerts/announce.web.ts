import {
  findTitles,
  focusWhenVisible,
  isFocusChangePending,
  blurActiveElement,
} from '@/platform/device/setAccessibilityFocus.web';

const VISUALLY_HIDDEN =
  'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

/** Some screen readers miss text that is added together with its live region. */
const DELAY_MS = 100;
/** Removed after it has been read out, so that users don't find it when they navigate the page. */
const REMOVAL_DELAY_MS = 5000;

let liveRegion: HTMLElement | undefined;
let cancelFocus = () => {};

function createLiveRegion() {
  const element = document.createElement('div');
  element.setAttribute('aria-live', 'polite');
  element.style.cssText = VISUALLY_HIDDEN;
  // The closed shadow root hides the message from the browser's page search.
  document.body
    .appendChild(document.createElement('div'))
    .attachShadow({ mode: 'closed' })
    .append(element);
  return element;
}

const hasText = (element: Element | null, text: string) =>
  (element?.ariaLabel ?? element?.textContent) === text;

/** Announces a message to screen readers without moving the focus. */
export function announce(message: string) {
  liveRegion ??= createLiveRegion();
  const paragraph = document.createElement('p');
  paragraph.textContent = message;
  const appendMessage = () => {
    if (isFocusChangePending()) return void setTimeout(appendMessage, DELAY_MS);
    // Screen readers read the focused element anyway.
    if (!hasText(document.activeElement, message)) liveRegion?.append(paragraph);
    setTimeout(() => paragraph.remove(), REMOVAL_DELAY_MS);
  };
  setTimeout(appendMessage, DELAY_MS);
}

/** Focuses the title of content that replaces the focused one. `message` must equal it. */
export function announceContentChange(message: string) {
  cancelFocus();
  // Otherwise the old content would be read again while it fades out.
  blurActiveElement();
  cancelFocus = focusWhenVisible(
    () => findTitles(document.body).find(title => hasText(title, message)),
    {
      onSkipped: () => announce(message),
    },
  );
}
