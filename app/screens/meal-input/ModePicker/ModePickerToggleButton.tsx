import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { PressableScale } from '@/app/ui/buttons';
import { Typography } from '@/app/ui/theme';
import { useSelectionColors } from './useSelectionColors';

/** Margin around a chip that belongs to its touch target. */
export const CHIP_HIT_SLOP = 8;

interface ModePickerToggleButtonProps {
  title: string;
  selected: boolean;
  /** Used in the card layout. */
  isLarge: boolean;
  onPress: () => void;
}

const HIT_SLOP = { top: CHIP_HIT_SLOP, bottom: CHIP_HIT_SLOP, left: 6, right: 6 };

const LARGE = { height: 40, padding: 20, title: Typography.Footnote13CapsSemibold };
const SMALL = { height: 28, padding: 16, title: Typography.Caption11CapsBold };

export function ModePickerToggleButton({
  title,
  selected,
  isLarge,
  onPress,
}: ModePickerToggleButtonProps) {
  const variantStyles = isLarge ? LARGE : SMALL;
  const { chipStyle, titleStyle } = useSelectionColors(selected, isLarge);

  return (
    <PressableScale
      accessibilityRole="tab"
      accessibilityLabel={title}
      aria-selected={selected}
      hitSlop={HIT_SLOP}
      withHaptic
      onPress={onPress}
      style={[styles.pressable, { paddingHorizontal: variantStyles.padding }]}
      containerStyle={[styles.chip, { height: variantStyles.height }, chipStyle]}
    >
      <Animated.Text style={[variantStyles.title, titleStyle]}>{title}</Animated.Text>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  chip: { marginHorizontal: 3, marginVertical: CHIP_HIT_SLOP, borderRadius: 999 },
  pressable: { flex: 1, justifyContent: 'center' },
});
