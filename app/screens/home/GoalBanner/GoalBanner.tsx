import { Image } from 'expo-image';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, Text, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Images } from '@/app/assets/images';
import { IconButton, ScalablePress } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { HomeIcons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useGoalBannerStyles } from './GoalBanner.styles';

const HIDE_ANIMATION = { duration: 240, easing: Easing.in(Easing.quad) };

function useHideBanner() {
  const visibilityProgress = useSharedValue(1);

  return {
    visibilityStyle: useAnimatedStyle(() => ({
      opacity: visibilityProgress.get(),
      transform: [{ scale: 0.92 + 0.08 * visibilityProgress.get() }],
    })),
    hide(callback: () => void) {
      visibilityProgress.set(
        withTiming(0, HIDE_ANIMATION, () => {
          scheduleOnRN(callback);
        }),
      );
    },
  };
}

interface GoalBannerProps {
  onPress: () => void;
  /** Called after the banner has been hidden. */
  onClose: () => void;
}

/** Tooltip for today's goal if it is higher than usual. */
export function GoalBanner({ onPress, onClose }: GoalBannerProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useGoalBannerStyles();
  const { visibilityStyle, hide } = useHideBanner();
  const [isClosed, setClosed] = useState(false);

  function handleClose() {
    Haptics.tap();
    setClosed(true);
    hide(onClose);
  }

  return (
    <Animated.View style={[styles.banner, visibilityStyle]}>
      <View style={styles.arrow}>
        <HomeIcons.TooltipArrow fill={colors.darkStrong} />
      </View>
      <ScalablePress disabled={isClosed} style={styles.card}>
        <Pressable
          accessibilityRole="button"
          disabled={isClosed}
          onPress={onPress}
          style={styles.pressArea}
        >
          <Image source={Images.animations.finger} style={styles.finger} />
          <View style={styles.texts}>
            <Text style={styles.title}>{t('main.goalTooltip.title')}</Text>
            <View style={styles.link}>
              <Text style={styles.linkText}>{t('main.goalTooltip.more')}</Text>
              <HomeIcons.ArrowRightYellow />
            </View>
          </View>
        </Pressable>
        <IconButton
          Icon={HomeIcons.Close}
          accessibilityLabel={t('accessibility.closeButtonLabel')}
          disabled={isClosed}
          fillColor={colors.onDark}
          hitSlop={8}
          onPress={handleClose}
          style={styles.close}
        />
      </ScalablePress>
    </Animated.View>
  );
}
