import { type FeedbackFacilities } from './feedback.types';
import { openLink } from '@/platform/launch/links';
import { storePages } from '@/platform/appStore/storePages';

export const feedbackFacilities: FeedbackFacilities = {
  /** A page can't tell whether a mail app would answer, so it counts as missing. */
  composeMail: async () => false,
  hasReviewDialog: false,
  requestReview: async () => false,
  async openReviewPage({ packageName }) {
    await openLink(storePages.playStore(packageName));
    return true;
  },
};
