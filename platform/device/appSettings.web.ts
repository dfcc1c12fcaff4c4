/** Browsers have no API for this. Alerts omit the button if it is undefined. */
export const openAppSettings: (() => void) | undefined = undefined;
