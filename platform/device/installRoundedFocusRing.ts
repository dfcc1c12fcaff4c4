/** Only browsers render a focus ring. */
export function installRoundedFocusRing() {}
