import { type ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { type AnimatedStyle } from 'react-native-reanimated';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { HitArea } from './HitArea';
import { ScalablePress } from './ScalablePress';

interface PressableScaleProps extends Omit<
  PressableProps,
  'children' | 'hitSlop' | 'onPress' | 'style'
> {
  onPress: () => void;
  /** Plays the usual tap before it acts. */
  withHaptic?: boolean;
  /** How far beyond its edges it takes presses. */
  hitSlop?: Exclude<PressableProps['hitSlop'], null>;
  scaleValue?: number;
  /** Where it stands in its parent; `style` is what it looks like. */
  containerStyle?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Whatever can be pressed and is no ready button: it gives way a little while it is held. */
export function PressableScale({
  onPress,
  withHaptic = false,
  hitSlop,
  scaleValue,
  containerStyle,
  disabled,
  children,
  ...pressable
}: PressableScaleProps) {
  function handlePress() {
    if (withHaptic) Haptics.tap();
    onPress();
  }

  return (
    <ScalablePress disabled={!!disabled} scaleValue={scaleValue} style={containerStyle}>
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        hitSlop={hitSlop}
        // A browser takes the finger for itself after half a second.
        delayLongPress={350}
        onPress={handlePress}
        {...pressable}
      >
        {hitSlop !== undefined && <HitArea hitSlop={hitSlop} />}
        {children}
      </Pressable>
    </ScalablePress>
  );
}
