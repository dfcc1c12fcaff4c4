const PRESSED = ['switch', 'tab', 'menuitem', 'menuitemradio']
  .map(role => `[role="${role}"]`)
  .join(', ');

/** Lets the space bar press switches, tabs and menu entries as it does buttons. */
export function pressBySpace() {
  document.addEventListener('keydown', event => {
    const { target, key, repeat } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(PRESSED)) return;
    // It would scroll the page.
    event.preventDefault();
    if (!repeat) target.click();
  });
}
