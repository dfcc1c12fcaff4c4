/** The browser version doesn't use Firebase. */
export const applyFirebaseConsent: (granted: boolean) => Promise<void> = async () => {};
