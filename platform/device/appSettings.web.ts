/** No page can open the browser's settings: alerts leave out the button for it. */
export const openAppSettings: (() => void) | undefined = undefined;
