const withRole = (...roles: string[]) => roles.map(role => `[role="${role}"]`).join(', ');

const PRESSED_BY: Record<string, string> = {
  ' ': withRole('switch', 'radio', 'tab', 'menuitem', 'menuitemradio'),
  Enter: withRole('link'),
};

/**
 * Activates switches, radio buttons, tabs, menu items and links by keyboard. Browsers only do so
 * for buttons.
 */
export function installKeyboardActivation() {
  document.addEventListener('keydown', event => {
    const { target, key, repeat } = event;
    const pressed = PRESSED_BY[key];
    if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
    // Space would scroll the page, and a native link would be followed twice.
    event.preventDefault();
    if (!repeat) target.click();
  });
}
