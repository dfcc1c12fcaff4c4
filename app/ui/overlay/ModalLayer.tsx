import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { useLayer } from './coverage';

export interface ModalLayerProps {
  /** Names the layer to a screen reader. */
  accessibilityLabel: string;
  /** The person went back: by the system's back action, or by Escape in a browser. */
  onBack: () => void;
  /** On its way out: what is said now is heard, whatever it still covers. */
  isLeaving?: boolean;
  children: ReactNode;
}

/** A layer over the window that holds the attention of keyboard and screen reader while it is shown. */
export function ModalLayer({
  accessibilityLabel,
  onBack,
  isLeaving = false,
  children,
}: ModalLayerProps) {
  const isBehind = useLayer();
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
      accessibilityViewIsModal={!isBehind && !isLeaving}
      accessibilityElementsHidden={isBehind}
      importantForAccessibility={isBehind ? 'no-hide-descendants' : 'auto'}
      onAccessibilityEscape={onBack}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}
