/** Whether what happens in this tab is the person's doing, and not that of another tab. */
export const isAppFocused = () => document.hasFocus();
