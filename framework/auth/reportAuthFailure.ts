/*
 * Sends an auth failure to error reporting, together with the auth state and the metadata of the
 * original failure.
 */
import { AppState } from 'react-native';
import { PBRedux } from '@/framework/redux/PBRedux';
import { store } from '@/framework/shared';
import { reportError } from '@/platform/errors/errors';
import { isIOS } from '@/platform/os';
import { getAuthErrorMetadata, getErrorMessage, isNetworkLikeAuthError } from './authErrors';

export function reportAuthFailure(
  action: string,
  failure: unknown,
  extra: Record<string, unknown> = {},
): void {
  // `handleFailure` reports before it dispatches `setError`, so `authStatus` doesn't reflect that
  // error yet.
  const auth = PBRedux.Selectors.Auth.getState(store.getState());
  const message = getErrorMessage(failure);
  const isNetworkLike = isNetworkLikeAuthError(failure);

  // The new error has its own stack, so the original one is passed as `errorStack`. `extra` is
  // spread last, so its values win if keys clash.
  reportError(
    new Error(`[Auth] ${action} failed: ${message}`),
    isNetworkLike ? 'warning' : 'error',
    {
      auth: {
        action,
        platform: isIOS() ? 'ios' : 'android',
        appState: AppState.currentState,
        authStatus: auth.status,
        authInitialized: auth.isInitialized,
        authLastEvent: auth.lastEvent,
        authUserId: auth.user?.id ?? null,
        authProvider: auth.user?.provider ?? null,
        sessionExpiresAt: auth.sessionExpiresAt,
        isNetworkLike,
        originalErrorMessage: message,
        ...getAuthErrorMetadata(failure),
        ...extra,
      },
    },
  );
}
