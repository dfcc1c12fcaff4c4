import { type FeedbackFacilities } from './feedback.types';
import { openLink } from '@/platform/launch/links';
import { storePages } from '@/platform/appStore/storePages';

export const feedbackFacilities: FeedbackFacilities = {
  /** A page can't tell whether a mail app would answer, so it counts as missing. */
  composeMail: async () => false,
  /** Like on a phone, the system decides whether its dialog shows; a browser's never does. */
  requestReview: async () => true,
  async openReviewPage({ packageName }) {
    await openLink(storePages.playStore(packageName));
    return true;
  },
};
