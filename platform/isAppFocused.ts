/** Whether what happens in the app is the person's doing. */
export const isAppFocused = () => true;
