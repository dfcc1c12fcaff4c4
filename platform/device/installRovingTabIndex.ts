/** On phones, the system moves the focus between controls. */
export function installRovingTabIndex() {}
