const HIDDEN = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

/** Some screen readers miss words that come together with the place where they stand. */
const LEAD_MS = 100;
/** By then they have been read out, and whoever walks through the page mustn't find them. */
const KEPT_MS = 5000;

let place: HTMLElement | undefined;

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

/** Lets a screen reader say something that the person hasn't moved to. */
export function announce(message: string) {
  place ??= makePlace();
  const line = document.createElement('p');
  line.textContent = message;
  setTimeout(() => place?.append(line), LEAD_MS);
  setTimeout(() => line.remove(), LEAD_MS + KEPT_MS);
}
