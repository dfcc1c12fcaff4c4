import { StyleSheet, View, type ViewStyle } from 'react-native';
import { type RndBlurViewProps, DEFAULT_TINT } from './RndBlurView.types';

/** Browsers fade a stronger blur at its edges, where the text behind it stays legible. */
const MAX_RADIUS = 6;

export function RndBlurView({
  style,
  backgroundColor = DEFAULT_TINT,
  androidRadius = 2,
}: RndBlurViewProps) {
  const blur = {
    backgroundColor,
    backdropFilter: `blur(${Math.min(androidRadius, MAX_RADIUS)}px)`,
  } as ViewStyle;
  return (
    <View style={[style, blur]}>
      {/* A second layer of the tint replaces a stronger blur. */}
      {androidRadius > MAX_RADIUS && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
      )}
    </View>
  );
}
