import { Auth } from '@/framework/auth/Auth';
import { ABTesting } from '@/framework/experiments/ABTesting';
import { FeedbackUtils } from '@/framework/feedback/FeedbackUtils';
import { i18n } from '@/framework/i18n/i18n';
import { PBStringKeys } from '@/framework/i18n/PBStringKeys';
import { PBRedux } from '@/framework/redux/PBRedux';
import { store } from '@/framework/shared';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';
import { deletePhotoFiles } from '@/platform/photos/photoFolders';

const { t } = i18n;

function confirm(action: () => void) {
  const { deleteAccount_intro: intro, deleteAccount_description: description } = PBStringKeys;
  showAlert(t(PBStringKeys.deleteAccount_areYouSure), `${t(intro)} ${t(description)}`, [
    { text: t(PBStringKeys.deleteAccount_title), style: 'destructive', onPress: action },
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

const isSignedIn = () => !!PBRedux.Selectors.Auth.getState(store.getState()).user;

function resetLocalData() {
  store.dispatch(PBRedux.Actions.Global.clearAllData());
  ABTesting.sync();
  deletePhotoFiles().catch(error => reportError(error));
}

async function reasonOf(response: Response): Promise<string> {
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
  if (!response.ok) throw new Error(await reasonOf(response));
}

/** Deletes the account of whoever is signed in; throws unless the back end has confirmed it. */
async function deleteAccount(url: string, apiKey: string): Promise<void> {
  const session = await Auth.getSession().catch(() => null);
  if (!session?.user) {
    if (isSignedIn()) throw new Error('The session of the account to delete cannot be read');
    return;
  }
  await requestDeletion(url, apiKey, session.access_token);
  // The account is gone: whatever the service answers now, this phone must forget it.
  await Auth.signOut().catch(() => Auth.signOutOnDevice());
}

export const DeleteAccountUtils = {
  /** For a person who isn't signed in: asks, then clears the phone. An account would be left behind. */
  deleteLocalData(): void {
    confirm(() => {
      if (isSignedIn()) showFailure();
      else resetLocalData();
    });
  },

  /** Asks, deletes the account, and clears the phone only once the account is really gone. */
  deleteAccountAndLocalData(url: string, apiKey: string): void {
    confirm(() => {
      deleteAccount(url, apiKey)
        .then(resetLocalData)
        .catch(error => {
          reportError(error);
          showFailure();
        });
    });
  },
};
