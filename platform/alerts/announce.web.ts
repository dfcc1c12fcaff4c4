const HIDDEN = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

let place: HTMLElement | undefined;

function makePlace() {
  const element = document.createElement('div');
  element.setAttribute('role', 'status');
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
  place.textContent = '';
  // Only a change is read: the same words said twice need a moment between them.
  setTimeout(() => place?.replaceChildren(message), 50);
}
