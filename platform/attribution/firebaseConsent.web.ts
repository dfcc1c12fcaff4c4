/** There is no Firebase in the browser. */
export const applyFirebaseConsent: (granted: boolean) => Promise<void> = async () => {};
