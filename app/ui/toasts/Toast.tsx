import { Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Animated from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme';
import { useToastStyles } from './Toast.styles';
import { ToastMode, type ToastPayload } from './ToastContext';
import { useToastAnimation } from './useToastAnimation';

const ERROR_BACKGROUND = '#FF4245';

/** Message of a toast. Hidden from screen readers, since `ToastProvider` announces it. */
export function Toast({
  message,
  Icon,
  iconColor,
  mode = ToastMode.default,
  backgroundColor = mode === ToastMode.error ? ERROR_BACKGROUND : undefined,
  isModal,
}: ToastPayload & { isModal: boolean }) {
  const colors = useTheme();
  // Custom backgrounds are red, which needs dark text.
  const color = backgroundColor ? colors.text : colors.onDark;
  const { top } = useSafeAreaInsets();
  const styles = useToastStyles(backgroundColor ?? colors.darkSoft, color);
  const { containerStyle, pillStyle, handleLayout } = useToastAnimation(isModal ? 12 : top + 12);

  return (
    <Animated.View
      aria-hidden
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={[styles.container, containerStyle]}
    >
      <Animated.View onLayout={handleLayout} style={[styles.pill, pillStyle]}>
        {Icon && <Icon fill={iconColor ?? color} />}
        <Text style={styles.message}>{message}</Text>
      </Animated.View>
    </Animated.View>
  );
}
