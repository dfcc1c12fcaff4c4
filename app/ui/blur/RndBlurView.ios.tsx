import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { type RndBlurViewProps, DEFAULT_TINT } from './RndBlurView.types';

/** Converts points to the percentage that `BlurView` expects. */
const INTENSITY_PER_POINT = 4;

function useReducedTransparency() {
  const [isReduced, setReduced] = useState(false);

  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener(
      'reduceTransparencyChanged',
      setReduced,
    );
    void AccessibilityInfo.isReduceTransparencyEnabled().then(setReduced);
    return () => subscription.remove();
  }, []);

  return isReduced;
}

/** Blurs and tints the content behind it, or only tints it if the user reduces transparency. */
export function RndBlurView({
  style,
  backgroundColor = DEFAULT_TINT,
  iosAmount = 3,
  iosBlurType = 'light',
  iosFallbackColor = 'rgba(255, 255, 255, 0.12)',
  iosOverlayColor = '#00000000',
}: RndBlurViewProps) {
  const isReduced = useReducedTransparency();
  if (isReduced) {
    return (
      <View style={[style, { backgroundColor }]}>
        <View style={[StyleSheet.absoluteFill, { backgroundColor: iosFallbackColor }]} />
      </View>
    );
  }

  return (
    <BlurView
      intensity={iosAmount * INTENSITY_PER_POINT}
      tint={iosBlurType}
      style={[style, { backgroundColor, overflow: 'hidden' }]}
    >
      <View style={[StyleSheet.absoluteFill, { backgroundColor: iosOverlayColor }]} />
    </BlurView>
  );
}
