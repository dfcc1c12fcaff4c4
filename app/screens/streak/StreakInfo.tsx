import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { ActionButton, IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTheme } from '@/app/ui/theme';
import { GoldStreakView } from './BadgeView';

/** Explains how to earn the badge for seven days. */
export function StreakInfo({ navigation }: ScreenProps<typeof NavigatorScreens.StreakInfo>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top } = useSafeAreaInsets();

  useEffect(() => {
    AnalyticsEvents.Main.Streak.Info.action('opened');
    return () => AnalyticsEvents.Main.Streak.Info.action('closed');
  }, []);

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.card }]}>
      <GoldStreakView
        title={t('newYearChallenge.sevenDayStreakBadge')}
        subtitle={t('newYearChallenge.specialBadge')}
        description={t('newYearChallenge.infoDescription')}
        showStreakDays={false}
      />
      <ActionButton title={t('streak.gotIt')} fixedToBottom onPress={navigation.goBack} />
      <IconButton
        Icon={Icons.px24.Cross15}
        fillColor={colors.text}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        onPress={navigation.goBack}
        style={[styles.close, { top: top + 10 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: { position: 'absolute', end: 16 },
});
