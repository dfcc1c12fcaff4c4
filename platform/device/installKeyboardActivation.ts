/** Native controls handle the keyboard themselves. */
export function installKeyboardActivation() {}
