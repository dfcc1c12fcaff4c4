import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useInertProps } from '@/platform/device/useInertProps';
import { PressableScale } from '@/app/ui/buttons';
import { HomeIcons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useHeaderStyles } from './Header.styles';

const HIDDEN_SCALE = 0.8;
const SHOW_ANIMATION = { duration: 300 };
const HIDE_ANIMATION = { duration: 120 };

interface TodayPillProps {
  isVisible: boolean;
  hitSlop: number;
  onPress: () => void;
}

/** Returns to today. Only visible on other days. */
export function TodayPill({ isVisible, hitSlop, onPress }: TodayPillProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useHeaderStyles();
  const visibilityProgress = useDerivedValue(() =>
    withTiming(isVisible ? 1 : 0, isVisible ? SHOW_ANIMATION : HIDE_ANIMATION),
  );
  const visibilityStyle = useAnimatedStyle(() => ({
    opacity: visibilityProgress.get(),
    transform: [{ scale: HIDDEN_SCALE + (1 - HIDDEN_SCALE) * visibilityProgress.get() }],
  }));

  return (
    <Animated.View
      {...useInertProps(!isVisible)}
      pointerEvents={isVisible ? 'box-none' : 'none'}
      style={[styles.today, visibilityStyle]}
    >
      <View style={styles.startSpacer} />
      <PressableScale
        accessibilityHint={t('accessibility.revertTodayHint')}
        disabled={!isVisible}
        hitSlop={hitSlop}
        onPress={onPress}
        style={styles.todayPill}
      >
        <HomeIcons.ArrowRightRound fill={colors.onDark} />
        <Text style={styles.todayText}>{t('today')}</Text>
      </PressableScale>
      <View style={styles.endSpacer} />
    </Animated.View>
  );
}
