import { useEffect } from 'react';
import { AppState } from 'react-native';
import { Analytics } from '@/framework/analytics/Analytics';
import { attributionClient } from '@/platform/attribution/attribution';
import { TrackingStatus } from '@/platform/attribution/attribution.types';
import { reportError } from '@/platform/errors/errors';
import { applyFirebaseConsent } from '@/platform/attribution/firebaseConsent';
import { isAndroid } from '@/platform/os';
import { ADJUST_API_KEY } from './AttributionService';

type RequestCallback = (isGranted: boolean) => void;

const RECHECK_DELAYS_MS = [1000, 2000, 5000];

const STATUS_NAMES: Record<TrackingStatus, string> = {
  [TrackingStatus.error]: 'error',
  [TrackingStatus.notDetermined]: 'not_determined',
  [TrackingStatus.restricted]: 'restricted',
  [TrackingStatus.denied]: 'denied',
  [TrackingStatus.authorized]: 'authorized',
};

let state: 'idle' | 'checking' | 'requesting' | 'resolved' = 'idle';
let retries = 0;
let recheckTimer: ReturnType<typeof setTimeout> | undefined;
let endDelayCalled = false;

const getStatusName = (status: TrackingStatus) => STATUS_NAMES[status] ?? 'unknown';

const isFinal = (status: TrackingStatus) =>
  status === TrackingStatus.restricted ||
  status === TrackingStatus.denied ||
  status === TrackingStatus.authorized;

/** The attribution service waits for the user's decision before it sends the first session. */
function endFirstSessionDelay(reason: string) {
  if (endDelayCalled) return;
  endDelayCalled = true;
  try {
    attributionClient.endFirstSessionDelay();
    Analytics.appTracking('Adjust', `endFirstSessionDelay:${reason}`);
  } catch {
    // The SDK ends the delay itself after some time.
  }
}

function applyFinalStatus(status: TrackingStatus, callback?: RequestCallback) {
  const isGranted = status === TrackingStatus.authorized;
  state = 'resolved';
  clearTimeout(recheckTimer);

  Analytics.appTracking('Final', getStatusName(status));
  applyFirebaseConsent(isGranted).catch(error => reportError(error));
  endFirstSessionDelay(`final_${getStatusName(status)}`);
  callback?.(isGranted);
}

function scheduleRecheck(callback?: RequestCallback) {
  const delay = RECHECK_DELAYS_MS[retries];
  if (delay === undefined) {
    Analytics.appTracking('Recheck', 'max_retries_reached');
    endFirstSessionDelay('max_retries');
    return;
  }
  retries += 1;
  clearTimeout(recheckTimer);
  recheckTimer = setTimeout(() => {
    if (AppState.currentState === 'active') requestPermission(callback).catch(() => {});
  }, delay);
}

async function getStatus(): Promise<TrackingStatus> {
  try {
    return await attributionClient.getTrackingStatus();
  } catch (error) {
    Analytics.appTracking('Check permission', 'error checking permission');
    reportError(error);
    endFirstSessionDelay('exception');
    throw error;
  }
}

async function requestStatus(): Promise<TrackingStatus> {
  state = 'requesting';
  Analytics.appTracking('Show');
  const status = await attributionClient.requestTracking();
  Analytics.appTracking('Callback', getStatusName(status));
  return status;
}

/**
 * Requests permission to track the user, unless it was already decided. The callback receives the
 * final result. If the SDK throws, there is no further request until the next launch.
 */
async function requestPermission(callback?: RequestCallback): Promise<void> {
  if (isAndroid() || !ADJUST_API_KEY || state !== 'idle') return;

  state = 'checking';
  let status = await getStatus();
  Analytics.appTracking('Check permission', getStatusName(status));
  if (!isFinal(status) && status !== TrackingStatus.error) status = await requestStatus();

  if (isFinal(status)) {
    applyFinalStatus(status, callback);
  } else {
    state = 'idle';
    scheduleRecheck(callback);
  }
}

async function isPermissionGranted(): Promise<boolean> {
  if (isAndroid()) return true;
  try {
    return (await attributionClient.getTrackingStatus()) === TrackingStatus.authorized;
  } catch (error) {
    reportError(error);
    return false;
  }
}

/** Requests the permission whenever the app becomes active, until there is a final result. */
function useAppTrackingRequest(): void {
  useEffect(() => {
    const request = (appState: string) => {
      if (appState === 'active') requestPermission().catch(() => {});
    };
    request(AppState.currentState);
    const subscription = AppState.addEventListener('change', request);
    return () => subscription.remove();
  }, []);
}

/** App Tracking Transparency on iOS. Android has no such permission. */
export const AppTracking = { requestPermission, isPermissionGranted, useAppTrackingRequest };
