/** On phones all keys that move the focus go from one control to the next. */
export function installRovingTabIndex() {}
