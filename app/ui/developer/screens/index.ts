import { lazyScreen } from '@/app/ui/navigation/lazyScreen';

export const PBScreens = {
  DevStore: lazyScreen(async () => (await import('./DevStore')).DevStore),
  DevNotifications: lazyScreen(async () => (await import('./DevNotifications')).DevNotifications),
  DevRemoteConfig: lazyScreen(async () => (await import('./DevRemoteConfig')).DevRemoteConfig),
  DevExperiments: lazyScreen(async () => (await import('./DevExperiments')).DevExperiments),
  DevStoreVersion: lazyScreen(async () => (await import('./DevStoreVersion')).DevStoreVersion),
};
