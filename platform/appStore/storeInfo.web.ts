import { type StoreInfoModule } from './storeInfo.types';

/** Browsers have no store account. */
export const storeInfoModule: StoreInfoModule = { getCountryCode: async () => '' };
