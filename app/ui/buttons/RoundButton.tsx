import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { type IconComponent } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { PressableScale } from './PressableScale';

interface RoundButtonProps {
  Icon: IconComponent;
  onPress: () => void;
  iconColor?: string;
  backgroundColor?: string;
  iconSize?: number;
  /** Visible label next to the icon. */
  title?: string;
  /** Required without a title. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  disabled?: boolean;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
}

const TIMING = { duration: 120 };

/** Icon button in a circle, or in a pill if it has a title. */
export function RoundButton({
  Icon,
  onPress,
  iconColor,
  backgroundColor,
  iconSize = 24,
  title,
  accessibilityLabel = title,
  accessibilityHint,
  disabled = false,
  hitSlop = 16,
  style,
}: RoundButtonProps) {
  const colors = useTheme();
  const pressed = useSharedValue(0);
  const baseOpacity = disabled ? 0.66 : 1;
  const contentStyle = useAnimatedStyle(() => ({
    opacity: baseOpacity * (1 - 0.36 * pressed.get()),
  }));

  return (
    <PressableScale
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      disabled={disabled}
      hitSlop={hitSlop}
      withHaptic
      onPress={onPress}
      onPressIn={() => pressed.set(withTiming(1, TIMING))}
      onPressOut={() => pressed.set(withTiming(0, TIMING))}
      containerStyle={style}
      style={[styles.button, { backgroundColor: backgroundColor ?? colors.fill }]}
    >
      <Animated.View style={[styles.content, contentStyle]}>
        <Icon width={iconSize} height={iconSize} fill={iconColor ?? colors.text} />
        {title && <Text style={[styles.title, { color: colors.text }]}>{title}</Text>}
      </Animated.View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 36,
    minHeight: 36,
    borderRadius: 999,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { flexDirection: 'row', alignItems: 'center', padding: 6, gap: 12 },
  title: Typography.Body17Medium,
});
