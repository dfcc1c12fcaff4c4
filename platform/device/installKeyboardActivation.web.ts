const selectRoles = (...roles: string[]) => roles.map(role => `[role="${role}"]`).join(', ');

const ACTIVATED_BY: Record<string, string> = {
  ' ': selectRoles('switch', 'radio', 'tab', 'menuitem', 'menuitemradio'),
  Enter: selectRoles('link'),
};

/** Browsers only activate buttons by keyboard, not other roles. */
export function installKeyboardActivation() {
  document.addEventListener('keydown', event => {
    const { target, key, repeat } = event;
    const selector = ACTIVATED_BY[key];
    if (!selector || !(target instanceof HTMLElement) || !target.matches(selector)) return;
    // Space would scroll the page, and a native link would be followed twice.
    event.preventDefault();
    if (!repeat) target.click();
  });
}
