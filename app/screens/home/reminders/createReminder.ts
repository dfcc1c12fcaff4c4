import dayjs, { type Dayjs } from 'dayjs';
import { type TextKey } from '@/app/locales/buildTranslations';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { i18n } from '@/framework/i18n/i18n';
import { type Reminder } from './reminder';

type StemOf<Key> = Key extends `gptNotifications.${infer Stem}.title` ? Stem : never;

/** Names the title and the body of a reminder. */
export type ReminderText = StemOf<TextKey>;

export interface Details extends Pick<
  Reminder,
  'call' | 'getIsAvailable' | 'deeplinkUrl' | 'analyticsProps'
> {
  /** What the texts are filled in with. */
  getParams?: () => Record<string, string | number>;
}

/** A reminder at a time of day; its texts are read when it is scheduled. */
export function createReminder(
  text: ReminderText,
  date: Dayjs,
  { getParams = () => ({}), ...details }: Details,
): Reminder {
  // Kept as the clock shows it: by the next time that it is scheduled, the person may have flown.
  const clockTime = date.format(DATE_TIME_STRING_FORMAT);
  return {
    getTitle: () => i18n.t(`gptNotifications.${text}.title`, getParams()),
    getDescription: () => i18n.t(`gptNotifications.${text}.description`, getParams()),
    getDate: () => dayjs(clockTime),
    ...details,
  };
}
