export type HealthStoreStatus = 'available' | 'notInstalled';

/** Whether the phone has a health store that the app can read. */
export const getHealthStoreStatus = async (): Promise<HealthStoreStatus> => 'notInstalled';
