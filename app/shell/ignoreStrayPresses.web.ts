/**
 * In the browser a screen is gone at once: the second click of a double click on its button would
 * press whatever lies under it.
 */
export function ignoreStrayPresses() {
  let pressed: Element | null = null;

  function handleClick(event: MouseEvent) {
    if (event.detail > 1 && pressed?.isConnected === false) event.stopImmediatePropagation();
    else if (event.target instanceof Element) pressed = event.target.closest('button, [role], a');
  }

  window.addEventListener('click', handleClick, { capture: true });
}
