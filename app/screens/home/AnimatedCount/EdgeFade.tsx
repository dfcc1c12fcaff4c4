import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { withAlpha } from '@/app/ui/theme';

export interface EdgeFadeProps {
  width: number;
  height: number;
  /** Color behind the digits. */
  color: string;
  /** Shows the gradients only while digits move. */
  bandStyle: AnimatedStyle<ViewStyle>;
  children: ReactNode;
}

/** Fades digits out at the upper and lower edge. */
export function EdgeFade({ height, color, bandStyle, children }: EdgeFadeProps) {
  const bandHeight = Math.max(1, Math.round(height * 0.33));
  const clear = withAlpha(color, 0);

  return (
    <>
      {children}
      <Animated.View style={[StyleSheet.absoluteFill, styles.bands, bandStyle]}>
        <LinearGradient colors={[color, clear]} style={{ height: bandHeight }} />
        <LinearGradient colors={[clear, color]} style={{ height: bandHeight }} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  bands: { justifyContent: 'space-between', pointerEvents: 'none' },
});
