import Animated from 'react-native-reanimated';
import { Press } from '@/app/ui/buttons';
import { CHIP_REACH, useModePickerToggleButtonStyles } from './ModePickerToggleButton.styles';
import { useSelectionColors } from './useSelectionColors';

interface ModePickerToggleButtonProps {
  title: string;
  selected?: boolean;
  /** The taller chip of the experiment's layout. */
  isLarge?: boolean;
  onPress: () => void;
}

const REACH = { top: CHIP_REACH, bottom: CHIP_REACH, left: 6, right: 6 };

export function ModePickerToggleButton({
  title,
  selected = false,
  isLarge = false,
  onPress,
}: ModePickerToggleButtonProps) {
  const styles = useModePickerToggleButtonStyles(isLarge);
  const { chipStyle, titleStyle } = useSelectionColors(selected, isLarge);

  return (
    <Press
      accessibilityRole="tab"
      accessibilityLabel={title}
      aria-selected={selected}
      hitSlop={REACH}
      withHaptic
      onPress={onPress}
      style={styles.pressable}
      placeStyle={[styles.chip, chipStyle]}
    >
      <Animated.Text style={[styles.title, titleStyle]}>{title}</Animated.Text>
    </Press>
  );
}
