/*
 * Puts together the settings page from its groups of rows and holds the hidden entrance to the
 * developer mode. The goal, app and account groups report presses on their titles as 0, 1 and 2,
 * and advanceTapSequence decides whether these make up the secret order. Once they do, the
 * password dialog opens. The other sections take no part in the sequence.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { NavBar } from '@/app/ui/bars';
import { DevPasswordModal, type DevPasswordModalHandle } from '@/app/ui/developer/DevPasswordModal';
import { advanceTapSequence, INITIAL_TAP_PROGRESS } from '@/app/ui/developer/tapSequence';
import { HealthDisclaimer } from '@/app/ui/text/HealthDisclaimer';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { Page } from '@/app/ui/page/Page';
import { Typography, useTheme } from '@/app/ui/theme';
import { AccountRows } from './AccountRows';
import { AppRows } from './AppRows';
import { DeveloperRows } from './DeveloperRows';
import { GoalRows } from './GoalRows';
import { HelpRows } from './HelpRows';
import { Progress } from './Progress';

export function Settings({ navigation }: ScreenProps<typeof NavigatorScreens.Settings>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const passwordModal = useRef<DevPasswordModalHandle>(null);
  // Kept in a ref because nothing on the screen depends on it: a tap needs no new render, and each
  // tap reads the progress left by the one before.
  const taps = useRef(INITIAL_TAP_PROGRESS);

  // The empty dependency list ties the event to mounting, so later renders do not send it again.
  useEffect(() => AnalyticsEvents.Settings.shown(), []);

  /** Tapping the group titles in a certain order opens the password dialog for developers. */
  function countTap(group: number) {
    // Splits the answer: the flag is used right away, and the remaining fields become the starting
    // point for the next tap.
    const { isComplete, ...progress } = advanceTapSequence(taps.current, group);
    taps.current = progress;
    if (isComplete) passwordModal.current?.open();
  }

  // The dialog is placed beside the page, not inside it, so it is not part of the scrolled
  // content.
  return (
    <>
      <Page
        bar={scrollY => (
          <NavBar
            title={t('settings.title')}
            translationY={scrollY}
            onClosePress={navigation.goBack}
          />
        )}
        contentStyle={{ gap: 24 }}
      >
        <Progress />
        <GoalRows onTitlePress={() => countTap(0)} />
        <AppRows onTitlePress={() => countTap(1)} />
        <AccountRows onTitlePress={() => countTap(2)} />
        <HelpRows />
        <HealthDisclaimer
          appName="The Nutrition Tracker App"
          style={[styles.disclaimer, { color: colors.textSecondary }]}
        />
        <DeveloperRows />
      </Page>
      <DevPasswordModal ref={passwordModal} />
    </>
  );
}

const styles = StyleSheet.create({
  disclaimer: { ...Typography.Caption12Regular, marginHorizontal: 12 },
});
