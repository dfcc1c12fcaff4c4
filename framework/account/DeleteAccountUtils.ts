import { Auth } from '@/framework/auth/Auth';
import { ABTesting } from '@/framework/experiments/ABTesting';
import { FeedbackUtils } from '@/framework/feedback/FeedbackUtils';
import { i18n } from '@/framework/i18n/i18n';
import { PBStringKeys } from '@/framework/i18n/PBStringKeys';
import { PBRedux } from '@/framework/redux/PBRedux';
import { store } from '@/framework/shared';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';
import { createObservable } from '@/platform/observable';
import { LONG_TIMEOUT_MS } from '@/platform/signIn/authClient';
import { withTimeout } from '@/platform/withTimeout';

const { t } = i18n;

/** Incremented when the local data is deleted, which invalidates alerts that were opened before. */
let deletionCount = 0;
const running = createObservable(false);

interface Confirmation {
  title: string;
  texts: string[];
  button: string;
}

/** Shows a confirmation alert. Confirming has no effect during or after another deletion. */
function confirm({ title, texts, button }: Confirmation, action: () => Promise<void>) {
  const initialCount = deletionCount;

  async function runAction() {
    if (running.get() || deletionCount !== initialCount) return;
    running.set(true);
    try {
      await action();
    } catch (error) {
      reportError(error);
      showFailure();
    } finally {
      running.set(false);
    }
  }

  showAlert(title, texts.join(' '), [
    { text: button, style: 'destructive', onPress: () => void runAction() },
    { text: t(PBStringKeys.cancel), style: 'cancel' },
  ]);
}

function showFailure() {
  showAlert(t(PBStringKeys.deleteAccount_errorTitle), undefined, [
    { text: t(PBStringKeys.deleteAccount_errorOk) },
    {
      text: t(PBStringKeys.deleteAccount_errorSupport),
      onPress: () => void FeedbackUtils.openReviewMail(),
    },
  ]);
}

const showSignedOut = () =>
  showAlert(
    t(PBStringKeys.deleteAccount_signedOutTitle),
    t(PBStringKeys.deleteAccount_signedOutDescription),
    [{ text: t(PBStringKeys.deleteAccount_errorOk) }],
  );

const getUser = () => PBRedux.Selectors.Auth.getState(store.getState()).user;
const isSignedIn = () => !!getUser();

function resetLocalData() {
  deletionCount++;
  store.dispatch(PBRedux.Actions.Global.clearAllData());
  ABTesting.sync();
}

async function getErrorReason(response: Response): Promise<string> {
  const body: unknown = await response.json().catch(() => undefined);
  const reason = (body as { error?: unknown } | null | undefined)?.error;
  return typeof reason === 'string' && reason
    ? reason
    : `Delete account request failed with status ${response.status}`;
}

async function requestDeletion(url: string, apiKey: string, accessToken: string): Promise<void> {
  const response = await fetch(url, {
    method: 'DELETE',
    headers: {
      'x-api-key': apiKey,
      ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
    },
  });
  if (!response.ok) throw new Error(await getErrorReason(response));
}

/** Rejects unless the account no longer exists. */
async function deleteAccount(url: string, apiKey: string, userId?: string): Promise<void> {
  const session = await Auth.getSession();
  if (!session?.user) throw new Error('The session of the account to delete has ended');
  // In a browser, the user may have switched accounts in another tab.
  if (session.user.id !== userId) throw new Error('Another account than the one to delete');
  try {
    await withTimeout(LONG_TIMEOUT_MS, requestDeletion(url, apiKey, session.access_token));
  } catch (error) {
    // If only the response was lost, the account has been deleted nevertheless.
    const state = await Auth.getAccountState(session).catch(() => undefined);
    if (state === 'signedOut') await Auth.signOutOnDevice();
    if (state !== 'deleted') throw error;
  }
  // The account no longer exists, so its session is removed even if signing out fails.
  await Auth.signOut().catch(() => Auth.signOutOnDevice());
}

export const DeleteAccountUtils = {
  /** Whether a deletion is running, even if it was started on another screen. */
  isRunning: running.get,
  subscribe: running.subscribe,

  /**
   * Deletes the data of signed-out users after confirmation. If the app offers sign-in, the alert
   * mentions that an existing account is not deleted.
   */
  deleteLocalData({ isSignInAvailable = true } = {}): void {
    const texts = [t(PBStringKeys.deleteAccount_intro)];
    if (isSignInAvailable) texts.push(t(PBStringKeys.deleteAccount_accountStays));
    const title = t(PBStringKeys.deleteAccount_deviceTitle);
    confirm({ title, texts, button: t(PBStringKeys.delete) }, async () => {
      // The user may have signed in since the alert was opened.
      if (isSignedIn()) showFailure();
      else resetLocalData();
    });
  },

  /**
   * Deletes the account after confirmation, and the local data only if the account no longer
   * exists. If the session has expired, an alert says so and nothing is deleted.
   */
  deleteAccountAndLocalData(url: string, apiKey: string): void {
    const { deleteAccount_intro: intro, deleteAccount_description: description } = PBStringKeys;
    const confirmation = {
      title: t(PBStringKeys.deleteAccount_areYouSure),
      texts: [t(intro), t(description)],
      button: t(PBStringKeys.deleteAccount_title),
    };
    const userId = getUser()?.id;
    confirm(confirmation, async () => {
      try {
        if (!isSignedIn()) return showSignedOut();
        await deleteAccount(url, apiKey, userId);
      } catch (error) {
        // Any failed request may have revealed that the session has expired.
        if (isSignedIn()) throw error;
        return showSignedOut();
      }
      resetLocalData();
    });
  },
};
