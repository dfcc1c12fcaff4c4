import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { HitArea, ScalablePress } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { type SelectionItemProps } from '@/app/ui/selection';
import { useToggleAnimation } from '@/app/ui/selection/useToggleAnimation';
import { Typography, useTheme } from '@/app/ui/theme';

interface SmallToggleButtonProps<Item> extends SelectionItemProps<Item, { title: string }> {
  style?: StyleProp<ViewStyle>;
}

/** Extends the touch target to 44 points vertically. Horizontally, the next chip is too close. */
const HIT_SLOP = { top: 7, bottom: 7, left: 2, right: 2 };
/** Narrower windows need less padding for two chips to fit next to the field. */
const WIDE_WINDOW_WIDTH = 360;

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** Chip for choosing a unit. */
export function SmallToggleButton<Item>({
  data: { title },
  item,
  onPress,
  selected,
  disabled = false,
  style,
}: SmallToggleButtonProps<Item>) {
  const paddingHorizontal = useWindowDimensions().width < WIDE_WINDOW_WIDTH ? 10 : 16;
  const colors = useTheme();
  const { backgroundStyle, textStyle } = useToggleAnimation({
    selected,
    background: [colors.background, colors.dark],
    text: [colors.textSecondary, colors.onDark],
  });

  function handlePress() {
    Haptics.tap();
    onPress(item);
  }

  return (
    <ScalablePress disabled={disabled} style={[styles.box, style]}>
      <AnimatedPressable
        role="radio"
        aria-label={title}
        aria-checked={selected}
        disabled={disabled}
        hitSlop={HIT_SLOP}
        onPress={handlePress}
        style={[styles.surface, { paddingHorizontal }, backgroundStyle]}
      >
        <HitArea hitSlop={HIT_SLOP} />
        <Animated.Text numberOfLines={1} style={[styles.title, textStyle]}>
          {title}
        </Animated.Text>
      </AnimatedPressable>
    </ScalablePress>
  );
}

const styles = StyleSheet.create({
  box: { height: 30, marginEnd: 4 },
  surface: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
  },
  title: Typography.Footnote13CapsSemibold,
});
