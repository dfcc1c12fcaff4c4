/** Browsers don't report screenshots. */
export const addScreenshotListener = (_listener: () => void) => ({ remove() {} });
