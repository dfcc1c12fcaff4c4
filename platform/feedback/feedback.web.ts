import { type FeedbackClient } from './feedback.types';
import { openLink } from '@/platform/launch/links';
import { storePages } from '@/platform/appStore/storePages';

export const feedbackClient: FeedbackClient = {
  /** Browsers can't detect whether there is a mail app. */
  composeMail: async () => false,
  hasReviewDialog: false,
  requestReview: async () => false,
  async openReviewPage({ packageName }) {
    await openLink(storePages.playStore(packageName));
    return true;
  },
};
