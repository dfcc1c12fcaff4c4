import { StyleSheet, View } from 'react-native';
import { type RndBlurViewProps, DEFAULT_TINT } from './RndBlurView.types';

/** A larger radius is for views that must hide the text behind them. */
const MAX_LEGIBLE_RADIUS = 10;

/** Android can't blur the content behind a view, so a second tint replaces a strong blur. */
export const RndBlurView = ({
  style,
  backgroundColor = DEFAULT_TINT,
  androidRadius = 0,
}: RndBlurViewProps) => (
  <View style={[style, { backgroundColor }]}>
    {androidRadius > MAX_LEGIBLE_RADIUS && (
      <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
    )}
  </View>
);
