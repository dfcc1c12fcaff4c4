import { useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { type IconComponent } from '@/app/ui/icons';
import { FitText } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { useActionButtonStyles } from './ActionButton.styles';
import { ActionButtonVariant, getActionButtonColors } from './ActionButtonVariant';
import { ScalablePress } from './ScalablePress';
import { useActionButtonAnimation } from './useActionButtonAnimation';

interface ActionButtonProps {
  title: string;
  onPress: () => void;
  /** Positions the button absolutely at the bottom of its parent. */
  fixedToBottom?: boolean;
  disabled?: boolean;
  isLoading?: boolean;
  variant?: ActionButtonVariant;
  Icon?: IconComponent;
  iconColor?: string;
  numberOfLines?: number;
  /** Makes the title pulse. */
  isTextAnimated?: boolean;
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** Primary button of screens and sheets. Triggers haptic feedback itself. */
export function ActionButton({
  title,
  onPress,
  fixedToBottom = false,
  disabled = false,
  isLoading = false,
  variant = ActionButtonVariant.dark,
  Icon,
  iconColor,
  numberOfLines = 1,
  isTextAnimated = false,
  accessibilityHint,
  style,
}: ActionButtonProps) {
  const colors = useTheme();
  const buttonColors = getActionButtonColors(variant, colors);
  const text = disabled ? (buttonColors.disabledText ?? colors.textSecondary) : buttonColors.text;
  const styles = useActionButtonStyles({ text, borderColor: buttonColors.borderColor });
  const [isPressed, setPressed] = useState(false);
  const { surfaceStyle, contentStyle } = useActionButtonAnimation({
    ...buttonColors,
    disabled,
    isPressed,
    isTextAnimated,
  });
  const isInert = disabled || isLoading;
  const Title = numberOfLines === 1 ? FitText : Text;

  function handlePress() {
    Haptics.tap();
    onPress();
  }

  return (
    <ScalablePress
      disabled={isInert}
      style={[styles.box, fixedToBottom && styles.fixedToBottom, style]}
    >
      <AnimatedPressable
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ disabled: isInert, busy: isLoading }}
        aria-busy={isLoading}
        disabled={isInert}
        onPress={handlePress}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        style={[styles.surface, surfaceStyle]}
      >
        {isLoading ? (
          <View aria-hidden>
            <ActivityIndicator size="small" color={text} />
          </View>
        ) : (
          <Animated.View style={[styles.content, contentStyle]}>
            {Icon && <Icon fill={disabled ? text : (iconColor ?? colors.onDark)} />}
            <Title
              aria-hidden
              accessibilityElementsHidden
              importantForAccessibility="no"
              numberOfLines={numberOfLines}
              style={styles.title}
            >
              {title}
            </Title>
          </Animated.View>
        )}
      </AnimatedPressable>
    </ScalablePress>
  );
}
