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

/** Shorter fasts leave no record, and so have no result. */
const LEAST_HOURS = 9;
const LONG_HOURS = 48;
const RESULT_AFTER_MS = 200;
const TOGGLE_LOCK_MS = 500;

/** The same button, pressed twice, would end a fast and begin the next. */
let isToggleLocked = false;

function lockToggle() {
  isToggleLocked = true;
  setTimeout(() => (isToggleLocked = false), TOGGLE_LOCK_MS);
}

const getFasting = () => Selectors.Fasting.getState(store.getState());

/** Ends the running fast or begins the next, and asks before where that seems wise. */
export function useToggleFast(sheet: RefObject<BaseModalHandle | null>) {
  const navigation = useNavigation();

  function toggle(time?: number) {
    const { status, startDate } = getFasting();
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
    if (hours < LEAST_HOURS) return;
    setTimeout(
      () => navigation.navigate(NavigatorScreens.FastingResult, { fastingHistoryId }),
      RESULT_AFTER_MS,
    );
  }

  /**
   * Acts once, however often a sheet's button is pressed while it closes, and not on another fast: another
   * tab may have ended the one that the question was about.
   */
  const confirmFor = (asked: FastingState) => (time?: number) => {
    const { status, startDate } = getFasting();
    const isCurrent = status === asked.status && startDate === asked.startDate;
    if (!isToggleLocked && isCurrent) toggle(time);
    lockToggle();
    sheet.current?.close();
  };

  function askToEnd(fast: FastingState) {
    const { startDate, modeKey } = fast;
    const confirm = confirmFor(fast);
    const questions = { sheet, confirm };
    const hours = (Date.now() - startDate) / HOUR_MS;
    if (hours < LEAST_HOURS) FastingModals.openFastingLess9(questions);
    else if (hours < fastingModeTable[modeKey].fastingHours) {
      FastingModals.openFastingLessGoal(questions);
    } else if (hours > LONG_HOURS) {
      FastingModals.openLongFasting(questions, startDate, Math.floor(hours));
    } else confirm();
  }

  function askToStart(eating: FastingState) {
    const questions = { sheet, confirm: confirmFor(eating) };
    const profile = Selectors.UserProperties.getState(store.getState());
    if (profile.hasFastingAlreadyBeenStartedManually) {
      return FastingModals.openFastingStartTime(questions);
    }
    store.dispatch(Actions.UserProperties.update({ hasFastingAlreadyBeenStartedManually: true }));
    FastingModals.openIntro(questions);
  }

  return () => {
    if (isToggleLocked) return;
    const current = getFasting();
    if (current.status === FastingStatus.fasting) askToEnd(current);
    else askToStart(current);
  };
}
