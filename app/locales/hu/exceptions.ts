import { type TextExceptions } from '../validateTranslations';

export const exceptions: TextExceptions = {
  emoji: [
    'gptNotifications.easyTracking_push_1_unfinished.title',
    'gptNotifications.easyTracking_push_2_not_logged_yesterday.title',
  ],
};
