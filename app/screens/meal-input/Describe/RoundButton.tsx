import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ScalablePress } from '@/app/ui/buttons';
import { type IconComponent } from '@/app/ui/icons';

interface RoundButtonProps {
  Icon: IconComponent;
  accessibilityLabel: string;
  size: number;
  color: string;
  iconColor: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  circle: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
});

export function RoundButton({
  Icon,
  accessibilityLabel,
  size,
  color,
  iconColor,
  onPress,
  style,
}: RoundButtonProps) {
  return (
    <ScalablePress style={[{ width: size, height: size }, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPress={onPress}
        style={[styles.circle, { backgroundColor: color }]}
      >
        <Icon fill={iconColor} />
      </Pressable>
    </ScalablePress>
  );
}
