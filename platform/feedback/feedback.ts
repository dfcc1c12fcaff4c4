import * as MailComposer from 'expo-mail-composer';
import * as StoreReview from 'expo-store-review';
import { type FeedbackClient } from './feedback.types';
import { canOpenLink, openLink } from '@/platform/launch/links';
import { isIOS } from '@/platform/os';
import { storePages } from '@/platform/appStore/storePages';

export const feedbackClient: FeedbackClient = {
  async composeMail({ recipient, subject, body }) {
    if (!(await MailComposer.isAvailableAsync())) return false;
    await MailComposer.composeAsync({ recipients: [recipient], subject, body });
    return true;
  },

  hasReviewDialog: true,

  async requestReview() {
    if (!(await StoreReview.isAvailableAsync())) return false;
    await StoreReview.requestReview();
    return true;
  },

  async openReviewPage({ appStoreId, packageName }) {
    const page = isIOS()
      ? `${storePages.appStore(appStoreId)}?action=write-review`
      : storePages.playStore(packageName);
    if (!(await canOpenLink(page))) return false;
    await openLink(page);
    return true;
  },
};
