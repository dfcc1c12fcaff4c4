import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Images } from '@/app/assets/images';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { getStreakTitleKey, useStreaks } from '@/app/ui/achievements/useStreaks';
import { StreakScrollView } from './StreakScrollView';
import { StreakDays } from './StreakDays';
import { StreakCaption } from './StreakCaption';

interface BadgeViewProps {
  background: number;
  badge: number;
  label: string;
  labelColor: string;
  title: string;
  description: string;
  showStreakDays: boolean;
}

const SHORT_WINDOW_HEIGHT = 844;

function BadgeView({
  background,
  badge,
  label,
  labelColor,
  title,
  description,
  showStreakDays,
}: BadgeViewProps) {
  const isShortWindow = useWindowDimensions().height < SHORT_WINDOW_HEIGHT;

  return (
    <View style={styles.view}>
      <View style={[styles.background, showStreakDays && styles.extendedBackground]}>
        <Image source={background} resizeMode="cover" style={styles.image} />
      </View>
      <StreakScrollView>
        <AutoSizeText
          style={[styles.label, { color: labelColor, marginTop: showStreakDays ? 32 : 44 }]}
        >
          {label}
        </AutoSizeText>
        <View style={{ height: showStreakDays ? 32 : 88, flexShrink: 1 }} />
        <View style={[styles.badge, { width: isShortWindow ? '80%' : '100%' }]}>
          <Image source={badge} resizeMode="contain" style={styles.image} />
        </View>
        <StreakCaption title={title} description={description} />
        {showStreakDays ? (
          <View style={styles.days}>
            <StreakDays withGift />
          </View>
        ) : (
          <View style={styles.buttonSpacer} />
        )}
      </StreakScrollView>
    </View>
  );
}

interface GoldStreakViewProps {
  title?: string;
  /** Shown above the badge. */
  subtitle?: string;
  description?: string;
  showStreakDays?: boolean;
}

export function GoldStreakView({
  title,
  subtitle,
  description,
  showStreakDays = true,
}: GoldStreakViewProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { currentStreak } = useStreaks();

  return (
    <BadgeView
      background={Images.streak.backgroundDaySeven}
      badge={Images.streak.goldDaySeven}
      label={subtitle ?? t('newYearChallenge.newBadgeEarned')}
      labelColor={colors.textHighlight}
      title={title ?? t(getStreakTitleKey(currentStreak))}
      description={description ?? t('newYearChallenge.completedDescription')}
      showStreakDays={showStreakDays}
    />
  );
}

export function SilverStreakView() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { currentStreak } = useStreaks();

  return (
    <BadgeView
      background={Images.streak.backgroundDayOne}
      badge={Images.streak.silverDayOne}
      label={t('newYearChallenge.newBadgeEarned')}
      labelColor={colors.textSecondary}
      title={t(getStreakTitleKey(currentStreak))}
      description={t('newYearChallenge.oneDayDescription')}
      showStreakDays
    />
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignSelf: 'stretch' },
  background: StyleSheet.absoluteFill,
  // The badge with days only appears on shared images, whose logo needs the background, too.
  extendedBackground: { bottom: -160 },
  image: { width: '100%', height: '100%' },
  label: {
    ...Typography.Footnote13CapsSemibold,
    textAlign: 'center',
    marginHorizontal: 16,
  },
  badge: { aspectRatio: 1.9, marginBottom: 4 },
  buttonSpacer: { height: 96 },
  days: { alignSelf: 'stretch', paddingHorizontal: 16 },
});
