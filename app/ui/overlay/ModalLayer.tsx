import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { useModalStackEntry } from './modalStack';

export interface ModalLayerProps {
  /** Names the layer to a screen reader. */
  accessibilityLabel: string;
  /** The person went back: by the system's back action, or by Escape in a browser. */
  onBack: () => void;
  /** On its way out: what is said now is heard, whatever it still covers. */
  isClosing?: boolean;
  children: ReactNode;
}

/** A layer over the window that holds the attention of keyboard and screen reader while it is shown. */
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
