import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { useModalStackEntry } from './modalStack';

export interface ModalLayerProps {
  accessibilityLabel: string;
  /** Called for the system's back action, and for Escape in browsers. */
  onBack: () => void;
  /** Set it during the closing animation, so that the content below is accessible. */
  isClosing?: boolean;
  children: ReactNode;
}

/** Full-window container for modals. Restricts screen readers to it and handles the back button. */
export function ModalLayer({
  accessibilityLabel,
  onBack,
  isClosing = false,
  children,
}: ModalLayerProps) {
  const isObscured = useModalStackEntry();
  const handleBack = useEffectEvent(() => {
    onBack();
    return true;
  });

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handleBack());
    return () => subscription.remove();
  }, []);

  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityViewIsModal={!isObscured && !isClosing}
      accessibilityElementsHidden={isObscured}
      importantForAccessibility={isObscured ? 'no-hide-descendants' : 'auto'}
      onAccessibilityEscape={onBack}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}
