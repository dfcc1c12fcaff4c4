import { useEffect, useRef } from 'react';
import { SessionManager } from '@/framework/sessions/SessionManager';
import { useAppState } from '@/framework/utils/useAppState';
import { syncHealthSilently } from '@/app/screens/wellness';

const HEALTH_SYNC_DELAY_MS = 2000;

/** Tracks sessions, and syncs health data when the app stays in the foreground. */
export function useSessionTracking() {
  const healthTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useAppState({
    onForeground: () => {
      healthTimer.current = setTimeout(syncHealthSilently, HEALTH_SYNC_DELAY_MS);
      SessionManager.onAppForeground();
    },
    onBackground: () => {
      clearTimeout(healthTimer.current);
      SessionManager.onAppBackground();
    },
    onChange: state => {
      if (state === 'inactive') SessionManager.onAppInactive();
    },
  });
  useEffect(() => () => clearTimeout(healthTimer.current), []);
}
