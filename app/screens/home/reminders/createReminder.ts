import dayjs, { type Dayjs } from 'dayjs';
import { type TextKey } from '@/app/locales/buildTranslations';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { i18n } from '@/framework/i18n/i18n';
import { type Reminder } from './reminder';

type StemOf<Key> = Key extends `gptNotifications.${infer Stem}.title` ? Stem : never;

/** Translation key of the title and the body of a reminder. */
export type ReminderText = StemOf<TextKey>;

export interface Details extends Pick<
  Reminder,
  'purpose' | 'getIsAvailable' | 'deeplinkUrl' | 'analyticsProps'
> {
  /** Values for the placeholders in the texts. */
  getParams?: () => Record<string, string | number>;
}

/** Creates a reminder at a local time. Its texts are translated when it is scheduled. */
export function createReminder(
  text: ReminderText,
  date: Dayjs,
  { getParams = () => ({}), ...details }: Details,
): Reminder {
  // Stored without a time zone, which may have changed when it is scheduled again.
  const localTime = date.format(DATE_TIME_STRING_FORMAT);
  return {
    getTitle: () => i18n.t(`gptNotifications.${text}.title`, getParams()),
    getDescription: () => i18n.t(`gptNotifications.${text}.description`, getParams()),
    getDate: () => dayjs(localTime),
    ...details,
  };
}
