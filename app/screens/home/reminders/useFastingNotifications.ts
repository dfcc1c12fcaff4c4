import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { FastingStatus } from '@/app/state/fasting/types';
import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { useAppSelector } from '@/app/state/store';
import { i18n } from '@/framework/i18n/i18n';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';

const selectFastingReminders = createSelector(
  [
    (state: RootState) => Selectors.UserProperties.getState(state).isFastingOnboardingCompleted,
    (state: RootState) => Selectors.Fasting.getState(state).status,
    (state: RootState) => Selectors.Fasting.getState(state).plannedEndDate,
    Selectors.Global.selectMayLose,
  ],
  (isIntroduced, status, plannedEndDate, mayLose): LocalNotificationItem[] => {
    const ending = status === FastingStatus.fasting ? 'fasting' : 'eating';
    // The end of the time for eating calls to the next fast.
    if (!isIntroduced || (ending === 'eating' && !mayLose)) return [];
    return [
      {
        getTitle: () => i18n.t(`fasting.notifications.${ending}.completeTitle`),
        getDescription: () => i18n.t(`fasting.notifications.${ending}.completeDescription`),
        getDate: () => dayjs(plannedEndDate),
        getIsAvailable: () => true,
        isMoment: true,
      },
    ];
  },
);

/** Tells when the current fast, or the time for eating, is over. */
export const useFastingNotifications = () => useAppSelector(selectFastingReminders);
