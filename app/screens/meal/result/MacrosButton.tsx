import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Press } from '@/app/ui/buttons';
import { FitText, LongText } from '@/app/ui/text';
import { type IconComponent } from '@/app/ui/icons';
import { type MacrosButtonSize, useMacrosButtonStyles } from './MacrosButton.styles';

interface MacrosButtonProps {
  title: string;
  text: string;
  onPress: () => void;
  Icon?: IconComponent;
  iconFill?: string;
  size: MacrosButtonSize;
  style?: StyleProp<ViewStyle>;
}

/** One of the meal's values on a tile. Tiles in a row share its width. */
export function MacrosButton({
  title,
  text,
  onPress,
  Icon,
  iconFill,
  size,
  style,
}: MacrosButtonProps) {
  const styles = useMacrosButtonStyles(size);
  const room = useWindowDimensions().width / (size === 'small' ? 3 : 2) - 32;

  return (
    <Press
      accessibilityLabel={`${title} ${text}`}
      hitSlop={2}
      withHaptic
      onPress={onPress}
      style={styles.pressable}
      placeStyle={[styles.tile, style]}
    >
      <LongText largest={1.4} room={room} style={styles.caption}>
        {title}
      </LongText>
      <View style={styles.line}>
        {Icon && <Icon fill={iconFill} />}
        <FitText style={styles.value}>{text}</FitText>
      </View>
    </Press>
  );
}
