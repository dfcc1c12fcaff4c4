import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { HitArea } from '@/app/ui/buttons';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { useTheme } from '@/app/ui/theme';

interface SwitchIndicatorProps {
  selected: boolean;
  colors?: { inactiveBackground?: string; activeBackground?: string };
}

interface SwitchProps extends SwitchIndicatorProps {
  accessibilityLabel: string;
  /** Called with the new value. Without it, the switch is read-only. */
  onPress?: (next: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

const HIT_SLOP = 10;
const TIMING = { duration: 150, easing: Easing.linear };

export function Switch({ accessibilityLabel, onPress, style, ...indicatorProps }: SwitchProps) {
  return (
    <Pressable
      role="switch"
      aria-label={accessibilityLabel}
      aria-checked={indicatorProps.selected}
      disabled={!onPress}
      hitSlop={HIT_SLOP}
      onPress={() => onPress?.(!indicatorProps.selected)}
      style={style}
    >
      <HitArea hitSlop={HIT_SLOP} />
      <SwitchIndicator {...indicatorProps} />
    </Pressable>
  );
}

/** Switch without its own press handling, for rows that are pressable as a whole. */
export function SwitchIndicator({ selected, colors: customColors }: SwitchIndicatorProps) {
  const colors = useTheme();
  const track = [
    customColors?.inactiveBackground ?? colors.fill,
    customColors?.activeBackground ?? colors.success,
  ];
  const direction = useIsRightToLeft() ? -1 : 1;
  const progress = useDerivedValue(() => withTiming(selected ? 1 : 0, TIMING));

  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], track),
  }));
  const thumbStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: direction * interpolate(progress.get(), [0, 1], [2, 23]) }],
  }));

  return (
    <Animated.View style={[styles.track, trackStyle]}>
      <Animated.View style={[styles.thumb, thumbStyle]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: { width: 52, height: 31, borderRadius: 16, justifyContent: 'center' },
  thumb: {
    width: 27,
    height: 27,
    borderRadius: 14,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.16)',
  },
});
