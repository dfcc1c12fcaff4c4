/** The app's links go through its own queue, not through the navigation library. */
export const linking = undefined;
