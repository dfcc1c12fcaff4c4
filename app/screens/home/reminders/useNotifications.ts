import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Notifications } from '@/framework/notifications/Notifications';
import { useNotificationPermissionsRequest } from '@/framework/notifications/useNotificationPermissionsRequest';
import { useAppState } from '@/framework/utils/useAppState';
import { useDebounce } from '@/framework/utils/useDebounce';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { selectDuePurposes } from './isReminderRelevant';
import { usePushSubscription } from './usePushSubscription';
import { useReminders } from './useReminders';

/** Debounces changes of the list: a single action can cause several. */
const DEBOUNCE_MS = 2000;

/** Keeps the scheduled notifications in sync with the store while the caller is mounted. */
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
    // Unmounts only when all data is deleted, which disables reminders: this then cancels them.
    return () => void Notifications.generate();
  }, []);
  // Texts and relevance are evaluated when scheduling, so these changes require it, too.
  const profile = useAppSelector(Selectors.UserProperties.getState);
  const duePurposes = useAppSelector(selectDuePurposes);
  const flushPendingSchedule = useDebounce(scheduleReminders, DEBOUNCE_MS, [
    reminders,
    profile,
    duePurposes,
    lastForegroundAt,
    t,
  ]);
  useAppState({
    onForeground: () => setLastForegroundAt(Date.now()),
    // Phones suspend the timers of apps in the background.
    onBackground: flushPendingSchedule,
  });
}
