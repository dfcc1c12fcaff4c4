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
  /** Triggers haptic feedback before `onPress`. */
  withHaptic?: boolean;
  hitSlop?: Exclude<PressableProps['hitSlop'], null>;
  scaleValue?: number;
  /** Layout in the parent; `style` applies to the pressable itself. */
  containerStyle?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Pressable that scales down while pressed. */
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
        // Browsers start their own long press after 500 ms and cancel the touch.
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
