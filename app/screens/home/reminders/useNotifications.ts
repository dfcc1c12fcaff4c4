import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Notifications } from '@/framework/notifications/Notifications';
import { useNotificationPermissionsRequest } from '@/framework/notifications/useNotificationPermissionsRequest';
import { useAppState } from '@/framework/utils/useAppState';
import { useDebounce } from '@/framework/utils/useDebounce';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { selectWantedToday } from './isReminderRelevant';
import { usePushSubscription } from './usePushSubscription';
import { useReminders } from './useReminders';

/** One action of a person can change the list several times: it is handed over once it rests. */
const SETTLING_MS = 2000;

/** Keeps the phone's reminders true to the store while the screen that calls it is there. */
export function useNotifications(): void {
  const { t } = useTranslation();
  const [lastForegroundAt, setLastForegroundAt] = useState(0);
  const reminders = useReminders(lastForegroundAt);

  useNotificationPermissionsRequest();
  usePushSubscription();

  const scheduleReminders = () => void Notifications.injectNotifications(reminders);
  const scheduleOnMount = useEffectEvent(scheduleReminders);
  useEffect(() => {
    scheduleOnMount();
    // The screen only goes when the person has deleted all data, and the reminders with it.
    return () => void Notifications.generate();
  }, []);
  // Texts are read at the hand-over, and what is done already is left out: another language needs
  // one, and so do another profile and a person's return.
  const profile = useAppSelector(Selectors.UserProperties.getState);
  const wantedToday = useAppSelector(selectWantedToday);
  const flushPendingSchedule = useDebounce(scheduleReminders, SETTLING_MS, [
    reminders,
    profile,
    wantedToday,
    lastForegroundAt,
    t,
  ]);
  useAppState({
    onForeground: () => setLastForegroundAt(Date.now()),
    // Phones stop the timers of apps that nobody looks at.
    onBackground: flushPendingSchedule,
  });
}
