import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface CarouselItemProps {
  index: number;
  title: string;
  carouselIndex: SharedValue<number>;
}

const TIMING = { duration: 500, easing: Easing.bezier(0.19, 1, 0.22, 1) };
const STEP_HEIGHT = 50;
const DIMMED_OPACITY = 0.66;

const styles = StyleSheet.create({
  item: { position: 'absolute', top: 44, left: 20, right: 20 },
  text: { ...Typography.Title24Medium, textAlign: 'center' },
});

/** Text of the carousel: large while it is current, small above or below the current one. */
export function CarouselItem({ index, title, carouselIndex }: CarouselItemProps) {
  const colors = useTheme();
  const distance = useDerivedValue(() => index - Math.floor(carouselIndex.get()));
  const position = useDerivedValue(() => withTiming(distance.get(), TIMING));
  const progress = useDerivedValue(() => withTiming(distance.get() === 0 ? 1 : 0, TIMING));
  const opacity = useDerivedValue(() => {
    if (Math.abs(distance.get()) > 1) return withTiming(0, TIMING);
    return withTiming(distance.get() === 0 ? 1 : DIMMED_OPACITY, TIMING);
  });

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      {
        translateY: interpolate(
          position.get(),
          [-1, 0, 1],
          [-STEP_HEIGHT, 0, STEP_HEIGHT],
          Extrapolation.CLAMP,
        ),
      },
      { scale: interpolate(progress.get(), [0, 1], [0.625, 1], Extrapolation.CLAMP) },
    ],
  }));

  return (
    <Animated.View style={[styles.item, style]}>
      <FitText style={[styles.text, { color: colors.text }]}>{title}</FitText>
    </Animated.View>
  );
}
