import { type TextExceptions } from '../validateTranslations';

export const exceptions: TextExceptions = {
  emoji: [
    'onboarding.pagesUpdated.notification.title',
    'onboarding.pagesUpdated.review.textOne',
    'gptNotifications.easyTracking_push_1_unfinished.title',
  ],
};
