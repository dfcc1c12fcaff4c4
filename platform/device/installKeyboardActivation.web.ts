const withRole = (...roles: string[]) => roles.map(role => `[role="${role}"]`).join(', ');

const PRESSED_BY: Record<string, string> = {
  ' ': withRole('switch', 'radio', 'tab', 'menuitem', 'menuitemradio'),
  Enter: withRole('link'),
};

/** Lets the keys press what isn't a button, as people expect of switches, tabs, menus and links. */
export function installKeyboardActivation() {
  document.addEventListener('keydown', event => {
    const { target, key, repeat } = event;
    const pressed = PRESSED_BY[key];
    if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
    // The space bar would scroll the page, and a true link would be followed twice.
    event.preventDefault();
    if (!repeat) target.click();
  });
}
