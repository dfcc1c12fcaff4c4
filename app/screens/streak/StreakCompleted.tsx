import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Images } from '@/app/assets/images';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { HyphenatedText } from '@/app/ui/text';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { StreakNumber } from './StreakNumber';
import { DAYS_IN_WEEK } from './streakWeek';

const BACKGROUND_GRADIENT = {
  colors: ['rgba(194, 61, 255, 1)', 'rgba(113, 108, 255, 1)'],
  start: { x: 0, y: 0 },
  end: { x: 0.7, y: 0.5 },
} as const;

/** Text width next to the bunny image on the narrowest phones. */
const REWARD_TEXT_WIDTH = 110;

/** Previews the reward for a seven-day streak. */
export function StreakCompleted({
  navigation,
}: ScreenProps<typeof NavigatorScreens.StreakCompleted>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <StatusBar style="light" />
      <LinearGradient {...BACKGROUND_GRADIENT} style={StyleSheet.absoluteFill} />
      <Image source={Images.streak.rays} resizeMode="cover" style={styles.rays} />
      <View style={styles.topSpacer} />
      <StreakNumber value={DAYS_IN_WEEK} isWhite />
      <View
        style={[
          styles.reward,
          {
            backgroundColor: withAlpha(colors.black, 0.56),
            borderColor: withAlpha(colors.onDark, 0.16),
          },
        ]}
      >
        <HyphenatedText
          availableWidth={REWARD_TEXT_WIDTH}
          maxFontScale={1.4}
          style={[styles.label, { color: colors.brand }]}
        >
          {t('streak.yourReward')}
        </HyphenatedText>
        <HyphenatedText
          accessibilityRole="header"
          availableWidth={REWARD_TEXT_WIDTH}
          maxFontScale={1.4}
          style={[styles.name, { color: colors.onDark }]}
        >
          {t('streak.rewardSkin')}
        </HyphenatedText>
        <Image source={Images.streak.bunny} style={styles.bunny} />
      </View>
      <View style={styles.bottomSpacer} />
      <IconButton
        Icon={Icons.px24.Cross15}
        fillColor={colors.onDark}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        onPress={navigation.goBack}
        style={[styles.close, { top: top + 10 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 16, alignItems: 'center' },
  rays: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  topSpacer: { flex: 1.5 },
  reward: {
    alignSelf: 'stretch',
    minHeight: 100,
    marginTop: 52,
    gap: 4,
    padding: 20,
    paddingEnd: 152,
    borderRadius: 20,
    borderWidth: 3,
  },
  label: Typography.Caption11CapsSemibold,
  name: Typography.Body17Semibold,
  bunny: { position: 'absolute', end: 0, bottom: -16, width: 150, height: 150 },
  bottomSpacer: { flex: 4 },
  close: { position: 'absolute', end: 16 },
});
