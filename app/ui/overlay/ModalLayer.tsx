import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { countLayer } from './coverage';

export interface ModalLayerProps {
  /** Names the layer to a screen reader. */
  accessibilityLabel: string;
  /** The person went back: by the system's back action, or by Escape in a browser. */
  onBack: () => void;
  children: ReactNode;
}

/** A layer over the window that holds the attention of keyboard and screen reader while it is shown. */
export function ModalLayer({ accessibilityLabel, onBack, children }: ModalLayerProps) {
  const handleBack = useEffectEvent(() => {
    onBack();
    return true;
  });

  useEffect(countLayer, []);

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handleBack());
    return () => subscription.remove();
  }, []);

  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityViewIsModal
      onAccessibilityEscape={onBack}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}
