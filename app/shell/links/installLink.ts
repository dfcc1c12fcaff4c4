import { CommonActions } from '@react-navigation/native';
import { isNetworkLikeAuthError } from '@/framework/auth/authErrors';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { i18n } from '@/framework/i18n/i18n';
import { reportError } from '@/platform/errors/errors';
import { digest } from '@/platform/random/nonce';
import { SignInCancelledError } from '@/platform/signIn/socialSignIn.types';
import { Actions, Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { NavigationStack, NavigatorScreens } from '@/app/ui/navigation/routes';
import { globalToast } from '@/app/ui/toasts/ToastContext';
import {
  confirmSignOut,
  exchangeWeb2AppInstallToken,
  getAuthErrorTextKey,
} from '@/app/screens/settings/account';

export type LinkSource = 'linking' | 'initial_url' | 'adjust_deferred';

export const INSTALL_PATH = 'web2app/install';
const TOKEN_NAMES = ['install_token', 'installToken', 'token'];

const { Web2App } = AnalyticsEvents;

const getUsedTokenHashes = () =>
  Selectors.UserProperties.getState(store.getState()).usedInstallTokens ?? [];

const setUsedTokenHashes = (usedInstallTokens: string[]) =>
  store.dispatch(Actions.UserProperties.update({ usedInstallTokens }));

const hashesBeingConfirmed = new Set<string>();

/** Signed-in users have to confirm before the one-time token is used. */
async function confirmAccountSwitch(tokenHash: string): Promise<boolean> {
  if (!Selectors.Auth.getState(store.getState()).user) return true;
  if (hashesBeingConfirmed.has(tokenHash)) return false;
  hashesBeingConfirmed.add(tokenHash);
  const isAgreed = await confirmSignOut();
  hashesBeingConfirmed.delete(tokenHash);
  return isAgreed;
}

/**
 * Replaces the screens of the onboarding, since their answers may be those of another account.
 * Screens above it, such as a required update, stay open.
 */
function restartOnboarding(initialData: unknown) {
  const state = { routes: [{ name: NavigatorScreens.OnboardingMini, params: { initialData } }] };
  navigationRef.dispatch({
    ...CommonActions.setParams({ state }),
    source: navigationRef
      .getRootState()
      ?.routes.find(({ name }) => name === NavigationStack.Onboarding)?.key,
  });
}

async function exchange(installToken: string, source: LinkSource) {
  Web2App.exchangeStart({ source });
  const { initialData, web2waveUserId } = await exchangeWeb2AppInstallToken(installToken);
  const rootState = Selectors.Root.getState(store.getState());
  Web2App.exchangeSuccess({ source, rootState, web2waveUserId });
  if (rootState === Root.onboarding) restartOnboarding(initialData);
}

function showFailure(cause: unknown, source: LinkSource) {
  const message = cause instanceof Error ? cause.message : String(cause);
  Web2App.exchangeFailed({ source, message });
  // The user has signed in or out in the meantime and doesn't need an error message.
  if (cause instanceof SignInCancelledError) return;

  const error = new Error(`Install token deep link failed: ${message}`);
  if (cause instanceof Error) error.stack = cause.stack;
  reportError(error);
  globalToast.showError(i18n.t(getAuthErrorTextKey(cause, 'profile')));
}

/** Signs in users who answered the questionnaire on the web, with their link's one-time token. */
export async function handleInstallLink(query: URLSearchParams, source: LinkSource) {
  const installToken = TOKEN_NAMES.map(name => query.get(name)).find(Boolean);
  Web2App.received({ source, path: INSTALL_PATH, hasInstallToken: Boolean(installToken) });
  if (!installToken) {
    Web2App.missingInstallToken({ source, path: INSTALL_PATH });
    return;
  }

  const tokenHash = await digest(installToken);
  if (getUsedTokenHashes().includes(tokenHash) || !(await confirmAccountSwitch(tokenHash))) return;
  // The same link may have been opened again in the meantime.
  if (getUsedTokenHashes().includes(tokenHash)) return;
  setUsedTokenHashes([...getUsedTokenHashes(), tokenHash]);
  try {
    await exchange(installToken, source);
  } catch (cause) {
    if (isNetworkLikeAuthError(cause))
      setUsedTokenHashes(getUsedTokenHashes().filter(usedHash => usedHash !== tokenHash));
    showFailure(cause, source);
  }
}
