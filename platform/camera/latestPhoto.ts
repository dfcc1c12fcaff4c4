/** Not supported on Android, where it would need permission to read all photos. */
export const getLatestPhoto = async (_mayAsk: boolean): Promise<string | undefined> => undefined;
