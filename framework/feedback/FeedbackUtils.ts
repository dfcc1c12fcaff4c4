/*
 * Lets users write to support or rate the app, and records in the feedback state what they did.
 * Mail goes to the device's mail app, or through an alert to webmail if there is none. A rating
 * first tries the system dialog, then the store's page, and is saved after either. Mail and store
 * errors are reported here instead of being passed to the caller.
 */
import dayjs from 'dayjs';
import { i18n } from '@/framework/i18n/i18n';
import { PBStringKeys } from '@/framework/i18n/PBStringKeys';
import { LinkingUtils } from '@/framework/links/LinkingUtils';
import { PBRedux } from '@/framework/redux/PBRedux';
import { ANDROID_PACKAGE_NAME, APP_NAME, IOS_BUNDLE_ID, store } from '@/framework/shared';
import { StoreVersion } from '@/framework/storeVersion/StoreVersion';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';
import { feedbackClient } from '@/platform/feedback/feedback';
import { isAndroid } from '@/platform/os';
import { settings } from '@/platform/settings';
import { buildFeedbackMailBody, DEFAULT_EXPLANATION } from './feedbackMail';

interface ReviewMailOptions {
  subject?: string;
  explanatoryText?: string;
  postponingReview?: boolean;
}

const { Actions, Selectors } = PBRedux;

const getState = () => Selectors.Feedback.getState(store.getState());
const update = (changes: Parameters<typeof Actions.Feedback.update>[0]) =>
  store.dispatch(Actions.Feedback.update(changes));

function offerWebMail(subject: string, body: string) {
  // Encoding keeps characters such as '&' in the mail text from ending a query parameter early.
  const [to, su, text] = [settings.SUPPORT_EMAIL, subject, body].map(encodeURIComponent);
  // `fs` and `tf` open the webmail's compose window.
  const url = `${settings.WEB_MAIL_URL}?fs=1&to=${to}&su=${su}&body=${text}&tf=cm`;

  showAlert(i18n.t(PBStringKeys.settings_supportError_description), undefined, [
    { text: i18n.t(PBStringKeys.cancel), style: 'cancel' },
    {
      text: i18n.t(PBStringKeys.settings_supportError_openMail),
      onPress: () => LinkingUtils.openUrl(url),
    },
  ]);
}

async function openFeedbackComposer(subject: string, body: string): Promise<void> {
  try {
    const recipient = settings.SUPPORT_EMAIL;
    const hasMailApp = await feedbackClient.composeMail({ recipient, subject, body });
    // Webmail is offered only after a false result; a rejection is reported without an alert.
    if (!hasMailApp) offerWebMail(subject, body);
  } catch (error) {
    reportError(error);
  }
}

/**
 * Saved as text, one calendar month from now: 31 January becomes the last day of February.
 */
const handleReviewLater = () =>
  update({ reviewAfterDate: String(dayjs().add(1, 'month').toDate()) });

/**
 * The Android flag is set after either way of reviewing, so later calls there go straight to the
 * store's page.
 */
const saveReview = () => update({ feedbackHasBeenSent: true, wasAndroidSystemReviewCalled: true });

/** Shows the store's review dialog, on Android only once. */
async function requestSystemReview(): Promise<boolean> {
  if (isAndroid() && getState().wasAndroidSystemReviewCalled) return false;
  // A rejection counts as no dialog, so `review` goes on to the store's page.
  return feedbackClient.requestReview().catch(() => false);
}

async function review(): Promise<boolean> {
  if (await requestSystemReview()) {
    saveReview();
    return true;
  }
  const appStoreId = IOS_BUNDLE_ID;
  const packageName = ANDROID_PACKAGE_NAME;
  const isOpened = await feedbackClient.openReviewPage({ appStoreId, packageName });
  // Runs even if the page reports false, but not if opening it throws: then nothing is saved, and
  // the dialog may be tried again.
  saveReview();
  return isOpened;
}

export const FeedbackUtils = {
  /** Opens a mail to support with device information. iOS has the same default subject. */
  async openReviewMail({
    subject = `[${APP_NAME} android] Feedback`,
    explanatoryText = DEFAULT_EXPLANATION,
    postponingReview = false,
  }: ReviewMailOptions = {}): Promise<void> {
    await openFeedbackComposer(subject, buildFeedbackMailBody(explanatoryText));
    // The composer handles its own errors, so the later review date is saved even if no mail was
    // written.
    if (postponingReview) handleReviewLater();
  },

  handleReviewLater,

  /** Whether users can rate the app without leaving it. */
  hasReviewDialog: feedbackClient.hasReviewDialog,

  /** Opens the review dialog or the store's page. Calls back with false if both fail. */
  openReviewRate(callback?: (isDone: boolean) => void): void {
    review()
      .catch(error => {
        // Turns the failure into false, so that the callback still runs. The last catch is for
        // errors thrown by the callback itself.
        reportError(error);
        return false;
      })
      .then(isDone => callback?.(isDone))
      .catch(error => reportError(error));
  },

  /** Saves the app version of the first launch. */
  setFeedbackUserVersions(): void {
    if (getState().firstUserVersion) return;
    const firstUserVersion = StoreVersion.trimVersion(StoreVersion.getReadableVersion());
    update({ firstUserVersion });
  },
};
