import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Notifications } from '@/framework/notifications/Notifications';
import { useNotificationPermissionsRequest } from '@/framework/notifications/useNotificationPermissionsRequest';
import { useAppState } from '@/framework/utils/useAppState';
import { useDebounce } from '@/framework/utils/useDebounce';
import { mergeReminders } from './mergeReminders';
import { useFastingNotifications } from './useFastingNotifications';
import { useFirstDaysNotifications } from './useFirstDaysNotifications';
import { useMealPlanNotifications } from './useMealPlanNotifications';
import { usePushIdentity } from './usePushIdentity';
import { useRegularNotifications } from './useRegularNotifications';
import { useWeeklyWeightNotifications } from './useWeeklyWeightNotifications';

/** One action of a person can change several lists: they are handed over once it has settled. */
const SETTLING_MS = 2000;

/** Keeps the phone's reminders true to the store while the screen that calls it is there. */
export function useNotifications(): void {
  const { t } = useTranslation();
  const [lastForegroundAt, setLastForegroundAt] = useState(0);

  useNotificationPermissionsRequest();
  usePushIdentity();
  useAppState({ onForeground: () => setLastForegroundAt(Date.now()) });

  const fasting = useFastingNotifications();
  const mealPlan = useMealPlanNotifications(lastForegroundAt);
  const firstDays = useFirstDaysNotifications();
  const tips = useRegularNotifications(firstDays);
  const weeklyWeight = useWeeklyWeightNotifications();

  const handOver = () =>
    void Notifications.injectNotifications(
      mergeReminders({ fasting, mealPlan, general: [...firstDays, ...tips], weeklyWeight }),
    );
  const handOverFirst = useEffectEvent(handOver);
  useEffect(() => handOverFirst(), []);

  // The texts are taken at the hand-over: another language needs one too.
  useDebounce(handOver, SETTLING_MS, [
    fasting,
    mealPlan,
    firstDays,
    tips,
    weeklyWeight,
    lastForegroundAt,
    t,
  ]);
}
