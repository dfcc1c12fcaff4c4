/** There is no Firebase in the browser. */
export const logFirebaseEvent: (name: string, params: object) => Promise<void> = async () => {};
