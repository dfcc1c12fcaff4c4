import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { FitText, HyphenatedText } from '@/app/ui/text';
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

/** Value of a meal. Buttons in a row share its width. */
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
  const buttonsPerRow = size === 'small' ? 3 : 2;
  const titleWidth = useWindowDimensions().width / buttonsPerRow - 32;

  return (
    <PressableScale
      accessibilityLabel={`${title} ${text}`}
      hitSlop={2}
      withHaptic
      onPress={onPress}
      style={styles.pressable}
      containerStyle={[styles.tile, style]}
    >
      <HyphenatedText maxFontScale={1.4} availableWidth={titleWidth} style={styles.caption}>
        {title}
      </HyphenatedText>
      <View style={styles.line}>
        {Icon && <Icon fill={iconFill} />}
        <FitText style={styles.value}>{text}</FitText>
      </View>
    </PressableScale>
  );
}
