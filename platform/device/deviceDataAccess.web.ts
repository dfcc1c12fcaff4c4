export const DeviceDataAccess = {
  /** A browser protects no files by locking. */
  isDeviceDataAccessible: async (): Promise<boolean | undefined> => true,
};
