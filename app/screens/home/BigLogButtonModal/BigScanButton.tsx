import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

function usePulseAnimation(isEnabled: boolean) {
  const scale = useSharedValue(1);

  useEffect(() => {
    if (!isEnabled) return;
    const pulse = withSequence(withTiming(1.05), withTiming(1));
    scale.set(withRepeat(withDelay(2000, pulse), -1));
    return () => {
      cancelAnimation(scale);
      scale.set(1);
    };
  }, [isEnabled, scale]);

  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
}

interface BigScanButtonProps {
  onPress: () => void;
  /** Whether the button pulses to attract attention. The only caller disables that. */
  isAnimationEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

function useBigScanButtonStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    pill: { height: 64, borderRadius: 999, overflow: 'hidden', backgroundColor: colors.dark },
    content: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      paddingHorizontal: 32,
    },
    label: { ...Typography.Body17Semibold, color: colors.onDark },
  });
}

export function BigScanButton({ onPress, isAnimationEnabled = true, style }: BigScanButtonProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useBigScanButtonStyles();
  const pulseStyle = usePulseAnimation(isAnimationEnabled);

  return (
    <View style={style}>
      <Animated.View style={pulseStyle}>
        <PressableScale onPress={onPress} style={styles.content} containerStyle={styles.pill}>
          <Icons.px32.Scan fill={colors.onDark} />
          <Text style={styles.label}>{t('meal.addMeal')}</Text>
        </PressableScale>
      </Animated.View>
    </View>
  );
}
