import { useNavigation } from '@react-navigation/native';
import { type RefObject } from 'react';
import { AnalyticsFastingAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { type FastingState, FastingStatus } from '@/app/state/fasting/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { type BaseModalHandle } from '@/app/ui/sheets';
import { FastingModals } from './FastingModals';
import { HOUR_MS, copySeconds } from './fastingTimes';

/** Shorter fasts aren't recorded, so there is no result to show. */
const MIN_RECORDED_HOURS = 9;
const LONG_FAST_HOURS = 48;
/** Opens the result once the confirmation sheet has nearly closed. */
const RESULT_DELAY_MS = 200;
const TOGGLE_LOCK_MS = 500;

/** Prevents a double press from ending a fast and starting the next one. */
let isToggleLocked = false;

function lockToggle() {
  isToggleLocked = true;
  setTimeout(() => (isToggleLocked = false), TOGGLE_LOCK_MS);
}

const getFasting = () => Selectors.Fasting.getState(store.getState());

/** Starts or ends a fast, after a confirmation where one is needed. */
export function useToggleFast(sheet: RefObject<BaseModalHandle | null>) {
  const navigation = useNavigation();

  function toggle(time?: number) {
    const { status, startDate } = getFasting();
    // Analytics actions are named after the window that ends, not the one that starts.
    if (status === FastingStatus.eating) {
      AnalyticsEvents.Fasting.action(AnalyticsFastingAction.eating);
      store.dispatch(Actions.Fasting.toggle({ customEndDate: time }));
      return;
    }
    const customEndDate = time ? copySeconds(startDate, time) : Date.now();
    const fastingHistoryId = Selectors.FastingHistory.selectNewId(store.getState(), startDate);
    const hours = (customEndDate - startDate) / HOUR_MS;
    AnalyticsEvents.Fasting.action(AnalyticsFastingAction.fasting);
    store.dispatch(
      Actions.Fasting.toggle({ newFastingHistoryId: fastingHistoryId, customEndDate }),
    );
    if (hours < MIN_RECORDED_HOURS) return;
    setTimeout(
      () => navigation.navigate(NavigatorScreens.FastingResult, { fastingHistoryId }),
      RESULT_DELAY_MS,
    );
  }

  /** The handler runs once, and only if no other browser tab has started or ended a fast. */
  const createConfirmHandler = (expected: FastingState) => (time?: number) => {
    const { status, startDate } = getFasting();
    const isCurrent = status === expected.status && startDate === expected.startDate;
    if (!isToggleLocked && isCurrent) toggle(time);
    lockToggle();
    sheet.current?.close();
  };

  function confirmEnd(fast: FastingState) {
    const { startDate, modeKey } = fast;
    const confirm = createConfirmHandler(fast);
    const context = { sheet, confirm };
    const hours = (Date.now() - startDate) / HOUR_MS;
    if (hours < MIN_RECORDED_HOURS) FastingModals.openFastingLess9(context);
    else if (hours < fastingModeTable[modeKey].fastingHours) {
      FastingModals.openFastingLessGoal(context);
    } else if (hours > LONG_FAST_HOURS) {
      FastingModals.openLongFasting(context, startDate, Math.floor(hours));
    } else confirm();
  }

  function confirmStart(eating: FastingState) {
    const context = { sheet, confirm: createConfirmHandler(eating) };
    const profile = Selectors.UserProperties.getState(store.getState());
    if (profile.hasFastingAlreadyBeenStartedManually) {
      return FastingModals.openFastingStartTime(context);
    }
    store.dispatch(Actions.UserProperties.update({ hasFastingAlreadyBeenStartedManually: true }));
    FastingModals.openIntro(context);
  }

  return () => {
    if (isToggleLocked) return;
    const current = getFasting();
    if (current.status === FastingStatus.fasting) confirmEnd(current);
    else confirmStart(current);
  };
}
