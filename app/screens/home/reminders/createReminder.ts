import dayjs, { type Dayjs } from 'dayjs';
import { type TextKey } from '@/app/locales/buildTranslations';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { i18n } from '@/framework/i18n/i18n';
import { type Reminder } from './reminder';

type StemOf<Key> = Key extends `gptNotifications.${infer Stem}.title` ? Stem : never;

/** Common part of the translation keys of a reminder's title and description. */
export type ReminderTextKey = StemOf<TextKey>;

export interface ReminderDetails extends Pick<
  Reminder,
  'purpose' | 'getIsAvailable' | 'deeplinkUrl' | 'analyticsProps'
> {
  /** Values for the placeholders in the texts. */
  getParams?: () => Record<string, string | number>;
}

/** Creates a reminder at a local time. Its texts are translated when it is scheduled. */
export function createReminder(
  textKey: ReminderTextKey,
  date: Dayjs,
  { getParams = () => ({}), ...details }: ReminderDetails,
): Reminder {
  // Without a time zone, which may have changed when the reminder is scheduled again.
  const localTime = date.format(DATE_TIME_STRING_FORMAT);
  return {
    getTitle: () => i18n.t(`gptNotifications.${textKey}.title`, getParams()),
    getDescription: () => i18n.t(`gptNotifications.${textKey}.description`, getParams()),
    getDate: () => dayjs(localTime),
    ...details,
  };
}
