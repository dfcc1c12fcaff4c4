import { type StoreVersionCheck, type StoreVersionRequest } from './storeVersion.types';

/** The server always delivers the current version. */
export const checkStoreVersion = async ({
  version,
}: StoreVersionRequest): Promise<StoreVersionCheck> => ({
  local: version,
  remote: version,
  result: 'equal',
});
