/** Not supported on Android, where it would need permission to read all photos. */
export const getLatestPhoto = async (_shouldRequest: boolean): Promise<string | undefined> =>
  undefined;
