/** Only iOS lets the app look into the library without the right to read all of it. */
export const getLatestPhoto = async (_mayAsk: boolean): Promise<string | undefined> => undefined;
