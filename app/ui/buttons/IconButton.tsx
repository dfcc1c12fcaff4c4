import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { type IconComponent } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { HitArea } from './HitArea';

interface IconButtonProps {
  Icon: IconComponent;
  accessibilityLabel: string;
  accessibilityHint?: string;
  onPress?: () => void;
  disabled?: boolean;
  fillColor?: string;
  hitSlop?: Exclude<PressableProps['hitSlop'], null>;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  box: { height: 24, aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.8 },
});

/** Pressable icon without haptic feedback. Call `Haptics.tap` in `onPress` if needed. */
export function IconButton({
  Icon,
  accessibilityLabel,
  accessibilityHint,
  onPress,
  disabled = false,
  fillColor,
  hitSlop = 16,
  style,
}: IconButtonProps) {
  const colors = useTheme();

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      style={({ pressed }) => [styles.box, style, pressed && styles.pressed]}
    >
      <HitArea hitSlop={hitSlop} />
      <Icon fill={fillColor || colors.text} />
    </Pressable>
  );
}
