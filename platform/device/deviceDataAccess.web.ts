export const DeviceDataAccess = {
  /** Browser storage is readable while the device is locked. */
  isDeviceDataAccessible: async (): Promise<boolean | undefined> => true,
};
