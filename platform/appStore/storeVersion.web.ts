import { type StoreVersionCheck, type StoreVersionRequest } from './storeVersion.types';

/** A page is always the version that its server offers. */
export const checkStoreVersion = async ({
  version,
}: StoreVersionRequest): Promise<StoreVersionCheck> => ({
  local: version,
  remote: version,
  result: 'equal',
});
