import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { addScreenshotListener } from '@/platform/share/screenshots';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTheme } from '@/app/ui/theme';
import { useStreaks } from '@/app/ui/achievements/useStreaks';
import { StreakView } from './StreakView';

/** Shows the current streak and lets the user share it. */
export function Streak({ navigation, route }: ScreenProps<typeof NavigatorScreens.Streak>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { currentStreak } = useStreaks();
  const hasStreak = currentStreak > 0;
  // Deep links don't set a source.
  const from = route.params?.from ?? 'button';

  useEffect(() => AnalyticsEvents.Main.Streak.opened(from), [from]);

  // Memoized explicitly, as the effect with the screenshot listener depends on it.
  const openShare = useCallback(
    (trigger: 'button' | 'screenshot') =>
      navigation.navigate(NavigatorScreens.Share, {
        type: 'streak',
        trigger,
        days: currentStreak,
        openedFrom: 'streak',
      }),
    [navigation, currentStreak],
  );

  useFocusEffect(
    useCallback(() => {
      const listener = addScreenshotListener(() => openShare('screenshot'));
      return () => listener.remove();
    }, [openShare]),
  );

  function share() {
    AnalyticsEvents.Main.Streak.share();
    openShare('button');
  }

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.card }]}>
      <StreakView />
      <View style={[styles.buttons, { paddingBottom: bottom + 16, backgroundColor: colors.card }]}>
        {hasStreak && <ActionButton title={t('share')} Icon={Icons.px24.Share} onPress={share} />}
        <ActionButton
          title={t('continue')}
          variant={hasStreak ? ActionButtonVariant.white : ActionButtonVariant.gray}
          onPress={navigation.goBack}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Covers the content that scrolls behind it on short screens or with large text.
  buttons: { position: 'absolute', start: 0, end: 0, bottom: 0, padding: 16, paddingTop: 8 },
});
