import { type StoreInfoModule } from './storeInfo.types';

/** A browser has no store account. */
export const storeInfoModule: StoreInfoModule = { getCountryCode: async () => '' };
