import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { HitArea, ScalablePress } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { type SelectionItemProps } from '@/app/ui/selection';
import { Typography, useTheme } from '@/app/ui/theme';

interface SmallToggleButtonProps<Item> extends SelectionItemProps<Item, { title: string }> {
  style?: StyleProp<ViewStyle>;
}

/** As high as a fingertip; the next chip stands close by. */
const HIT_SLOP = { top: 7, bottom: 7, left: 2, right: 2 };
/** Below it two chips need to stand closer to fit beside their field. */
const ROOMY_WIDTH = 360;

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** One chip of a row from which a unit or a way of counting is chosen. */
export function SmallToggleButton<Item>({
  data: { title },
  item,
  onPress,
  selected,
  disabled = false,
  style,
}: SmallToggleButtonProps<Item>) {
  const paddingHorizontal = useWindowDimensions().width < ROOMY_WIDTH ? 10 : 16;
  const { surfaceStyle, titleStyle } = useSelectionColors(selected);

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
        style={[styles.surface, { paddingHorizontal }, surfaceStyle]}
      >
        <HitArea hitSlop={HIT_SLOP} />
        <Animated.Text numberOfLines={1} style={[styles.title, titleStyle]}>
          {title}
        </Animated.Text>
      </AnimatedPressable>
    </ScalablePress>
  );
}

function useSelectionColors(selected: boolean) {
  const colors = useTheme();
  const progress = useDerivedValue(() => withTiming(selected ? 1 : 0, { duration: 200 }));

  return {
    surfaceStyle: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.get(), [0, 1], [colors.ground, colors.dark]),
    })),
    titleStyle: useAnimatedStyle(() => ({
      color: interpolateColor(progress.get(), [0, 1], [colors.textQuiet, colors.onDark]),
    })),
  };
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
