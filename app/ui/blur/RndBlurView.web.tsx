import { StyleSheet, View, type ViewStyle } from 'react-native';
import { type RndBlurViewProps, TINT } from './RndBlurView.types';

/** Browsers draw a stronger blur half transparent, with what should be blurred readable through it. */
const MAX_RADIUS = 6;

/** Blurs and tints what lies behind it. */
export function RndBlurView({
  style,
  backgroundColor = TINT,
  androidRadius = 2,
}: RndBlurViewProps) {
  const blur = {
    backgroundColor,
    backdropFilter: `blur(${Math.min(androidRadius, MAX_RADIUS)}px)`,
  } as ViewStyle;
  return (
    <View style={[style, blur]}>
      {/* Towards the edges even that much fades. What a strong blur should hide, the tint hides. */}
      {androidRadius > MAX_RADIUS && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
      )}
    </View>
  );
}
