import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { FastingStatus } from '@/app/state/fasting/types';
import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { useAppSelector } from '@/app/state/store';
import { i18n } from '@/framework/i18n/i18n';
import { postponeToMorning } from './newUserSchedule';
import { type Reminder } from './reminder';

const selectFastingReminders = createSelector(
  [
    (state: RootState) => Selectors.UserProperties.getState(state).isFastingOnboardingCompleted,
    (state: RootState) => Selectors.Fasting.getState(state).status,
    (state: RootState) => Selectors.Fasting.getState(state).plannedEndDate,
  ],
  (isOnboardingCompleted, status, plannedEndDate): Reminder[] => {
    const endingPhase = status === FastingStatus.fasting ? 'fasting' : 'eating';
    if (!isOnboardingCompleted) return [];
    return [
      {
        purpose: endingPhase === 'fasting' ? 'fastEnd' : 'nextFast',
        getTitle: () => i18n.t(`fasting.notifications.${endingPhase}.completeTitle`),
        getDescription: () => i18n.t(`fasting.notifications.${endingPhase}.completeDescription`),
        // Users wait for the end of a fast, but the next one can start in the morning.
        getDate: () =>
          endingPhase === 'fasting'
            ? dayjs(plannedEndDate)
            : postponeToMorning(dayjs(plannedEndDate)),
        isAbsoluteTime: true,
      },
    ];
  },
);

/** Announces the end of the current fast or eating window. */
export const useFastingNotifications = () => useAppSelector(selectFastingReminders);
