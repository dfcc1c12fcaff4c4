export const storePages = {
  appStore: (appStoreId: string) => `https://apps.apple.com/app/id${appStoreId}`,
  playStore: (packageName: string) =>
    `https://play.google.com/store/apps/details?id=${encodeURIComponent(packageName)}`,
};
