import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Images } from '@/app/assets/images';
import { Icons } from '@/app/ui/icons';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

const { stamp, yellowCard } = Images.onboarding.pledge;

export function PledgeCard({ progress }: { progress: SharedValue<number> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const stampStyle = useAnimatedStyle(() => {
    const isStamped = progress.get() === 100;
    return {
      opacity: withTiming(isStamped ? 1 : 0, { duration: 200 }),
      transform: [
        { rotate: '-15deg' },
        { scale: withTiming(isStamped ? 1 : 1.9, { duration: 200 }) },
      ],
    };
  });

  return (
    <View style={styles.cards}>
      <RndFastImage source={yellowCard} contentFit="fill" style={[styles.card, styles.behind]} />
      <View
        style={[
          styles.card,
          styles.front,
          { backgroundColor: colors.card, borderColor: colors.border },
        ]}
      >
        <Icons.Colon style={styles.quotationMark} />
        <AutoSizeText maxFontScale={1.2} style={[styles.title, { color: colors.textSecondary }]}>
          {t('socialPromise.promiseYourself')}
        </AutoSizeText>
        {/* Not scaled: the card has a fixed height and this text is already large. */}
        <AutoSizeText
          accessibilityRole="header"
          maxFontScale={1}
          style={[styles.pledge, { color: colors.text }]}
        >
          {t('socialPromise.pledge')}
        </AutoSizeText>
        <Animated.View style={[styles.stamp, stampStyle]}>
          <RndFastImage source={stamp} contentFit="contain" style={StyleSheet.absoluteFill} />
        </Animated.View>
      </View>
      <Icons.Clip style={styles.clip} />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexShrink: 1, width: 297, height: 400 },
  card: { ...StyleSheet.absoluteFill, borderRadius: 24 },
  behind: { transform: [{ translateX: 21 }, { rotate: '2deg' }] },
  front: { gap: 12, padding: 24, borderWidth: 1, transform: [{ rotate: '-2deg' }] },
  quotationMark: { alignSelf: 'flex-end' },
  title: Typography.Subheadline15CapsBold,
  pledge: Typography.Rounded28Semibold,
  stamp: { position: 'absolute', end: 16, bottom: 16, width: 110, height: 110 },
  clip: { position: 'absolute', top: -24, alignSelf: 'center' },
});
