/** On phones a screen that closes stays under the finger for a moment and takes a second press. */
export const ignoreStrayPresses = () => {};
