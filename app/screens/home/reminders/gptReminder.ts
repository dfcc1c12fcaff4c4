import { type Dayjs } from 'dayjs';
import { type TextKey } from '@/app/locales/assembleTexts';
import { i18n } from '@/framework/i18n/i18n';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';

type StemOf<Key> = Key extends `gptNotifications.${infer Stem}.title` ? Stem : never;

/** Names the title and the body of a reminder. */
export type ReminderText = StemOf<TextKey>;

interface Details extends Pick<
  LocalNotificationItem,
  'id' | 'repeatType' | 'deeplinkUrl' | 'analyticsProps'
> {
  getIsAvailable?: () => boolean;
  /** What the texts are filled in with. */
  getParams?: () => Record<string, string | number>;
}

/** A reminder at a fixed time; its texts are taken when it is scheduled. */
export const gptReminder = (
  text: ReminderText,
  date: Dayjs,
  { getParams = () => ({}), ...details }: Details = {},
): LocalNotificationItem => ({
  getTitle: () => i18n.t(`gptNotifications.${text}.title`, getParams()),
  getDescription: () => i18n.t(`gptNotifications.${text}.description`, getParams()),
  getDate: () => date,
  getIsAvailable: () => true,
  ...details,
});
