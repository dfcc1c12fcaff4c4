/** There is only one instance of the native app. */
export const isAppFocused = () => true;
