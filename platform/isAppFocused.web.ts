/** Whether the user is in this tab and not in another one. */
export const isAppFocused = () => document.hasFocus();
