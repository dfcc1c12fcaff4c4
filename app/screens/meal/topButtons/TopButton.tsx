import { BlurView } from 'expo-blur';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  FadeIn,
  FadeOut,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { PressableScale } from '@/app/ui/buttons';
import { type IconComponent } from '@/app/ui/icons';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { DARK_CONTENT_SCROLL_OFFSET } from '../useScrollHeader';

interface TopButtonProps {
  Icon: IconComponent;
  accessibilityLabel: string;
  text?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Scroll offset of the content below the button. */
  translationY: SharedValue<number>;
  iconWidth?: number;
  /** White button with a dark icon, for the card layout, which has no photo behind it. */
  lightTheme?: boolean;
}

const PANEL_HIDDEN_OFFSET = 285;
const HIT_SLOP = 8;
/** Width of the icon, the paddings and the other buttons beside a text. */
const RESERVED_WIDTH = 182;

/** Floating button that stays readable over the photo and the content that scrolls under it. */
export function TopButton({
  Icon,
  accessibilityLabel,
  text,
  onPress,
  style,
  translationY,
  iconWidth = 24,
  lightTheme = false,
}: TopButtonProps) {
  const colors = useTheme();
  const autoSize = useAutoSizeStyle({ reservedWidth: RESERVED_WIDTH, charWidth: 0.6 });
  const initialColor = lightTheme ? colors.text : colors.onDark;
  const tint = lightTheme ? '#FFFFFF' : 'rgba(34, 34, 34, 0.56)';

  const scrolledProgress = useDerivedValue(() =>
    withTiming(translationY.get() > DARK_CONTENT_SCROLL_OFFSET ? 1 : 0, { duration: 350 }),
  );
  const panelStyle = useAnimatedStyle(() => ({
    opacity: interpolate(translationY.get(), [0, PANEL_HIDDEN_OFFSET], [1, 0], Extrapolation.CLAMP),
  }));
  const textStyle = useAnimatedStyle(() => ({
    color: interpolateColor(scrolledProgress.get(), [0, 1], [initialColor, colors.text]),
  }));
  const initialIconStyle = useAnimatedStyle(() => ({ opacity: 1 - scrolledProgress.get() }));
  const scrolledIconStyle = useAnimatedStyle(() => ({ opacity: scrolledProgress.get() }));

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={style}>
      <PressableScale
        accessibilityLabel={accessibilityLabel}
        hitSlop={HIT_SLOP}
        withHaptic
        onPress={onPress}
        style={[styles.button, !!text && styles.withText]}
      >
        <Animated.View style={[styles.panel, panelStyle]}>
          <BlurView intensity={24} tint="default" style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, { backgroundColor: tint }]} />
        </Animated.View>
        <Animated.View>
          <Animated.View style={initialIconStyle}>
            <Icon width={iconWidth} height={iconWidth} fill={initialColor} />
          </Animated.View>
          <Animated.View style={[StyleSheet.absoluteFill, scrolledIconStyle]}>
            <Icon width={iconWidth} height={iconWidth} fill={colors.text} />
          </Animated.View>
        </Animated.View>
        {text && (
          <Animated.Text numberOfLines={2} style={[autoSize(styles.text, text), textStyle]}>
            {text}
          </Animated.Text>
        )}
      </PressableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: {
    // Grows for large text on two lines.
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 20,
  },
  withText: { paddingHorizontal: 16 },
  panel: {
    ...StyleSheet.absoluteFill,
    borderRadius: 20,
    borderWidth: 0.5,
    borderColor: 'rgba(230, 230, 230, 0.08)',
    overflow: 'hidden',
  },
  text: { ...Typography.Subheadline15Semibold, flexShrink: 1, textAlign: 'center' },
});
