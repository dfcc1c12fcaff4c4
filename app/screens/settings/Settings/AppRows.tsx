/*
 * Draws the rows for app-wide preferences and for two destructive actions, starting afresh and
 * stopping the fasting tracker. The switches take their position from the store: a press
 * dispatches a change or calls a service, and the row follows once the store has changed. The
 * destructive actions go through an alert first, and their work starts from its button. Language
 * selection opens another screen, while the speech language is handled by its own row.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { AnalyticsFastingAction, AnalyticsSettingsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Notifications } from '@/framework/notifications/Notifications';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';
import { WidgetBridge } from '@/platform/widget';
import { LanguageUtils, useResolvedLanguage } from '@/app/locales/languages';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { type UserProperties } from '@/app/state/userProperties/types';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { CustomRowButton } from '../rows/CustomRowButton';
import { RowGroup } from '../rows/RowGroup';
import { SpeechRow } from './SpeechRow';

export function AppRows({ onTitlePress }: { onTitlePress: () => void }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { isEnabled } = useAppSelector(Selectors.Notifications.getState);
  const profile = useAppSelector(Selectors.UserProperties.getState);
  const { isFastingOnboardingCompleted, isMetric } = profile;
  const currentLanguage = useResolvedLanguage();
  // The property is missing until the user first uses the switch, and missing counts as off.
  const { addBurnedCalories = false } = profile;
  // Takes just the changed properties, so each row can save its own setting without passing on the
  // rest of the profile.
  const update = (changes: Partial<UserProperties>) =>
    dispatch(Actions.UserProperties.update(changes));

  function beginAgain() {
    // The event is sent before the data is cleared, while the state from before the reset is still
    // in place.
    AnalyticsEvents.Settings.action(AnalyticsSettingsAction.beginAgain);
    dispatch(Actions.Global.clearAllData());
  }

  // Stops the widget, ends a fast in progress and then marks the fasting onboarding as not
  // completed. The last step also removes the row that led here, since it is rendered only while
  // that flag is set.
  function stopFasting() {
    WidgetBridge.stopFasting();
    // Reads the store directly, not a value from the render, because the alert may have been open
    // for a while and the fast may have ended meanwhile. The check matters because the action is a
    // toggle: it is meant for a running fast and must not be sent without one.
    if (Selectors.Global.selectIsFasting(store.getState())) {
      AnalyticsEvents.Fasting.action(AnalyticsFastingAction.fasting);
      dispatch(Actions.Fasting.toggle());
    }
    update({ isFastingOnboardingCompleted: false });
  }

  const confirmBeginAgain = () =>
    showAlert(t('settings.beginAgain.alert.title'), t('settings.beginAgain.alert.description'), [
      { text: t('cancel'), style: 'cancel' },
      {
        text: t('settings.beginAgain.alert.startFresh'),
        style: 'destructive',
        onPress: beginAgain,
      },
    ]);

  const confirmStopFasting = () =>
    showAlert(
      t('settings.stopFastingTracker.alert.title'),
      t('settings.stopFastingTracker.alert.description'),
      [
        {
          text: t('settings.stopFastingTracker.alert.stopPlan'),
          style: 'destructive',
          onPress: withHapticTap(stopFasting),
        },
        { text: t('cancel'), style: 'cancel' },
      ],
    );

  // Both lines use the value from the current render, which the update does not alter. If it was
  // true, the store gets false and the event says 'no'; if it was false or missing, they get true
  // and 'yes'.
  function switchBurnedCalories() {
    update({ addBurnedCalories: !addBurnedCalories });
    AnalyticsEvents.Main.CaloriesBurned.action(addBurnedCalories ? 'no' : 'yes');
  }

  return (
    <RowGroup title={t('settings.appSettings')} onTitlePress={onTitlePress}>
      <CustomRowButton
        Icon={Icons.px24.RollbackSquare}
        title={t('settings.beginAgain.title')}
        onPress={confirmBeginAgain}
      />
      {isFastingOnboardingCompleted && (
        <CustomRowButton
          Icon={Icons.px24.StopSemiTransparent}
          title={t('settings.stopFastingTracker.title')}
          onPress={confirmStopFasting}
        />
      )}
      <CustomRowButton
        Icon={Icons.px24.Burned}
        title={t('settings.burnedCalories.title')}
        description={t('settings.burnedCalories.description')}
        isOn={addBurnedCalories}
        onPress={switchBurnedCalories}
      />
      <CustomRowButton
        Icon={Icons.px24.KettleBell}
        title={t('settings.metricSystem.title')}
        description={t(`settings.metricSystem.switch.${isMetric ? 'turnOff' : 'turnOn'}`)}
        isOn={isMetric}
        onPress={() => update({ isMetric: !isMetric })}
      />
      <CustomRowButton
        Icon={Icons.px24.Reminder}
        title={t('notifications.title')}
        isOn={isEnabled}
        onPress={() => {
          // The wanted state is passed explicitly. A failure is reported but not shown to the
          // user, and the switch keeps following isEnabled from the store.
          Notifications.toggle(!isEnabled).catch(error => reportError(error));
        }}
      />
      <CustomRowButton
        Icon={Icons.px24.Globe}
        title={t('settings.language')}
        detail={LanguageUtils.getCurrentLanguageData(currentLanguage).name}
        onPress={() => navigation.navigate(NavigatorScreens.InterfaceLanguage)}
      />
      <SpeechRow />
    </RowGroup>
  );
}
