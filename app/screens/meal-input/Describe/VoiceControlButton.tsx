import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { type IconComponent } from '@/app/ui/icons';

interface VoiceControlButtonProps {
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

export function VoiceControlButton({
  Icon,
  accessibilityLabel,
  size,
  color,
  iconColor,
  onPress,
  style,
}: VoiceControlButtonProps) {
  return (
    <PressableScale
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.circle, { backgroundColor: color }]}
      containerStyle={[{ width: size, height: size }, style]}
    >
      <Icon fill={iconColor} />
    </PressableScale>
  );
}
