import {
  findTitles,
  getFrontLayer,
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

const liveRegions = new WeakMap<Element, HTMLElement>();
let cancelFocus = () => {};

function createLiveRegion(layer: Element) {
  const element = document.createElement('div');
  element.setAttribute('aria-live', 'polite');
  element.style.cssText = VISUALLY_HIDDEN;
  // The closed shadow root hides the message from the browser's page search.
  layer.appendChild(document.createElement('div')).attachShadow({ mode: 'closed' }).append(element);
  liveRegions.set(layer, element);
  return element;
}

const hasText = (element: Element | null, text: string) =>
  (element?.ariaLabel ?? element?.textContent) === text;

/** Announces a message to screen readers without moving the focus. */
export function announce(message: string) {
  const paragraph = document.createElement('p');
  paragraph.textContent = message;
  const appendMessage = () => {
    // Screen readers ignore live regions behind a modal.
    const layer = getFrontLayer();
    const liveRegion = liveRegions.get(layer);
    if (!liveRegion) createLiveRegion(layer);
    if (!liveRegion || isFocusChangePending()) return void setTimeout(appendMessage, DELAY_MS);
    // Screen readers read the focused element anyway.
    if (!hasText(document.activeElement, message)) liveRegion.append(paragraph);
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
