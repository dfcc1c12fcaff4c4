/*
 * Decides what the add-meal button opens, and shows a sheet that introduces it. The introduction
 * waits on a timer that starts when the screen is focused, and then goes through the presentation
 * queue. A press leads to a confirmation during a fast, to the log options on a first press on
 * iOS, or else directly to meal input. The caller has to attach both returned refs to their
 * sheets, because an unattached sheet is skipped without an error.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsLoggingOptionsAction, AnalyticsMainAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';
import { isIOS } from '@/platform/os';
import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { isModalOpen } from '@/app/ui/overlay';
import {
  type PresentationHandle,
  PresentationQueue,
} from '@/app/ui/presentation/PresentationQueue';
import { type SheetHandle } from '@/app/ui/sheets';

const INTRODUCTION_DELAY = 2000;

/** Resolves when the sheet is closed by the user or by the presentation queue. */
async function openSheet(sheet: SheetHandle, signal: AbortSignal) {
  // Closing the sheet on abort lets the `open` promise below settle, so the queued task can
  // finish.
  signal.addEventListener('abort', sheet.close, { once: true });
  await sheet.open();
}

interface ModalQueueOptions {
  isFocused: boolean;
  navigation: ScreenProps<typeof NavigatorScreens.Main>['navigation'];
  /**
   * Compared with `toDayKey()` and used to look up the diary, so it has to be in the same format
   * as those keys.
   */
  day: string;
}

/** Introduces the add-meal button to new users, and opens a screen or sheet when it is pressed. */
export function useModalQueue({ isFocused, navigation, day }: ModalQueueOptions) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const bigLogButtonModalRef = useRef<SheetHandle>(null);
  const logOptionsModalRef = useRef<SheetHandle>(null);
  const { bigLogButtonModalWasShown } = useAppSelector(Selectors.UserProperties.getState);
  const { isPermissionsWereRequested } = useAppSelector(Selectors.Notifications.getState);

  useEffect(() => {
    // The notification permission is requested first.
    if (bigLogButtonModalWasShown || !isPermissionsWereRequested || !isFocused) return;
    let task: PresentationHandle | undefined;
    let timer: ReturnType<typeof setTimeout>;

    function enqueueIntroduction() {
      // The sheet would cover what the user has just opened.
      if (isModalOpen()) return scheduleIntroduction();
      // The queue may run this later, so the ref is read inside `run` and not here.
      task = PresentationQueue.enqueue({
        id: 'modal:big-log-button:main',
        type: 'modal',
        async run(signal) {
          const sheet = bigLogButtonModalRef.current;
          if (!sheet) return;
          dispatch(Actions.UserProperties.update({ bigLogButtonModalWasShown: true }));
          await openSheet(sheet, signal);
        },
      });
      task.promise.catch(reportError);
    }

    function scheduleIntroduction() {
      // Each retry replaces the timer, so the cleanup clears the one that is pending. While a
      // modal stays open, the check repeats every two seconds.
      timer = setTimeout(enqueueIntroduction, INTRODUCTION_DELAY);
    }

    scheduleIntroduction();

    return () => {
      clearTimeout(timer);
      task?.cancel();
    };
  }, [bigLogButtonModalWasShown, isPermissionsWereRequested, isFocused, dispatch]);

  // Passes on the displayed day, which need not be today.
  const openMealInput = () =>
    navigation.navigate(NavigatorScreens.MealInputEntry, { selectedDate: day });

  // Nothing is opened unless the user agrees. This function returns right after showing the alert,
  // so the rest of the press handler doesn't wait for the answer.
  const confirmDuringFast = () =>
    showAlert(t('fasting.alert.title'), t('fasting.alert.description'), [
      { text: t('no'), style: 'cancel' },
      { text: t('yes'), onPress: openMealInput },
    ]);

  function openLogOptions() {
    PresentationQueue.enqueueAndReport({
      id: 'modal:log-options:main',
      type: 'modal',
      async run(signal) {
        if (logOptionsModalRef.current) await openSheet(logOptionsModalRef.current, signal);
      },
    });
    AnalyticsEvents.Main.LoggingOptions.action(AnalyticsLoggingOptionsAction.shown);
  }

  /** Users who press the button themselves need no introduction. */
  function skipIntroduction() {
    bigLogButtonModalRef.current?.close();
    dispatch(Actions.UserProperties.update({ bigLogButtonModalWasShown: true }));
  }

  function handleAddMealPress() {
    // One snapshot serves the whole press. The updates dispatched below don't change it, so
    // `mainScreenLogButtonWasPressed` still tells whether this is the first press.
    const state = store.getState();
    const { successfulScans = 0, mainScreenLogButtonWasPressed } =
      Selectors.UserProperties.getState(state);
    // A successful scan counts whatever its day, but meals count just for the displayed day. A day
    // without a diary entry gives undefined, which becomes false.
    const hasLogged =
      successfulScans > 0 || !!Selectors.MealsDiary.selectById(state, day)?.meals.length;
    if (!hasLogged) skipIntroduction();

    Haptics.tap();
    AnalyticsEvents.Main.action(AnalyticsMainAction.scanFood, {
      isFirst: !mainScreenLogButtonWasPressed,
    });
    const isFasting = Date.now() < Selectors.Global.selectPlannedFastEnd(state);
    // Only a meal of today interrupts the fast.
    if (isFasting && day === toDayKey()) confirmDuringFast();
    else if (!isIOS() || mainScreenLogButtonWasPressed) openMealInput();
    else openLogOptions();

    // Also set when the press led to the confirmation, so the next press on iOS goes to meal input
    // and not to the log options.
    if (!mainScreenLogButtonWasPressed) {
      dispatch(Actions.UserProperties.update({ mainScreenLogButtonWasPressed: true }));
    }
  }

  return { bigLogButtonModalRef, logOptionsModalRef, handleAddMealPress };
}
