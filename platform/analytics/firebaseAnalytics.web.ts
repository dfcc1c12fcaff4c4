/** The browser version doesn't use Firebase. */
export const logFirebaseEvent: (name: string, params: object) => Promise<void> = async () => {};
