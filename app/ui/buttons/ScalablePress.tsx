import { type ReactNode } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  type AnimatedStyle,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { getTouchHandlers } from './getTouchHandlers';

interface ScalablePressProps {
  style?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
  disabled?: boolean;
  scaleValue?: number;
  children: ReactNode;
}

const TIMING = { duration: 120 };

/** Scales its pressable child down while it is pressed. */
export function ScalablePress({
  style,
  disabled = false,
  scaleValue = 0.97,
  children,
}: ScalablePressProps) {
  const scale = useSharedValue(1);
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const scaleTo = (value: number) => () => scale.set(withTiming(value, TIMING));

  return (
    <Animated.View
      style={[style, scaleStyle]}
      {...(disabled ? undefined : getTouchHandlers(scaleTo(scaleValue), scaleTo(1)))}
    >
      {children}
    </Animated.View>
  );
}
