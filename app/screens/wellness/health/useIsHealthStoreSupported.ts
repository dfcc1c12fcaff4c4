import { useSyncExternalStore } from 'react';
import { healthStore } from '@/platform/health/healthStore';

export const useIsHealthStoreSupported = () =>
  useSyncExternalStore(healthStore.onSupportChange, healthStore.isSupported);
