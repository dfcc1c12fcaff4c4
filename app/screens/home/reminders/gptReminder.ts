import dayjs, { type Dayjs } from 'dayjs';
import { type TextKey } from '@/app/locales/assembleTexts';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { i18n } from '@/framework/i18n/i18n';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { type Call, isFastTime, isWanted } from './isWanted';

type StemOf<Key> = Key extends `gptNotifications.${infer Stem}.title` ? Stem : never;

/** Names the title and the body of a reminder. */
export type ReminderText = StemOf<TextKey>;

export interface Details extends Pick<
  LocalNotificationItem,
  'id' | 'repeatType' | 'deeplinkUrl' | 'analyticsProps'
> {
  getIsAvailable?: () => boolean;
  /** What the texts are filled in with. */
  getParams?: () => Record<string, string | number>;
  call?: Call;
}

/** A reminder at a time of day, but not in a fast; its texts are taken when it is scheduled. */
export function gptReminder(
  text: ReminderText,
  date: Dayjs,
  { getParams = () => ({}), getIsAvailable = () => true, call, ...details }: Details = {},
): LocalNotificationItem {
  // Kept as the clock shows it: by the next time that it is scheduled, the person may have flown.
  const clockTime = date.format(DATE_TIME_STRING_FORMAT);
  const getDate = () => dayjs(clockTime);
  return {
    getTitle: () => i18n.t(`gptNotifications.${text}.title`, getParams()),
    getDescription: () => i18n.t(`gptNotifications.${text}.description`, getParams()),
    getDate,
    getIsAvailable: () =>
      getIsAvailable() && !isFastTime(getDate()) && (!call || isWanted(call, getDate())),
    ...details,
  };
}
