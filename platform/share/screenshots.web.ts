/** No page hears of screenshots. */
export const addScreenshotListener = (_listener: () => void) => ({ remove() {} });
