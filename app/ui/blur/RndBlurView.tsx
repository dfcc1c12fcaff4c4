import { StyleSheet, View } from 'react-native';
import { type RndBlurViewProps, TINT } from './RndBlurView.types';

/** From this radius on, blurred text should be illegible. */
const LEGIBLE_RADIUS = 10;

/** Android can't blur the content behind a view, so a second tint replaces a strong blur. */
export const RndBlurView = ({
  style,
  backgroundColor = TINT,
  androidRadius = 0,
}: RndBlurViewProps) => (
  <View style={[style, { backgroundColor }]}>
    {androidRadius > LEGIBLE_RADIUS && (
      <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
    )}
  </View>
);
