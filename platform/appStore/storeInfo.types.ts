export interface StoreInfoModule {
  getCountryCode(): Promise<string>;
}
