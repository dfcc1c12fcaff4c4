import { type ReactNode } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { touchEvents } from './touchEvents';
import { usePressScale } from './usePressScale';

interface ScalablePressProps {
  style?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
  disabled?: boolean;
  scaleValue?: number;
  children: ReactNode;
}

/** Makes the pressable inside it give way a little while it is held. */
export function ScalablePress({
  style,
  disabled = false,
  scaleValue = 0.97,
  children,
}: ScalablePressProps) {
  const { scaleStyle, shrink, restore } = usePressScale(scaleValue);

  return (
    <Animated.View
      style={[style, scaleStyle]}
      {...(disabled ? undefined : touchEvents(shrink, restore))}
    >
      {children}
    </Animated.View>
  );
}
