import { StyleSheet, View } from 'react-native';
import { type RndBlurViewProps, TINT } from './RndBlurView.types';

/** Beyond it a blur leaves nothing to read. */
const READABLE_RADIUS = 10;

/**
 * Android blurs nothing behind a view that isn't told what lies there: the tint alone covers it, and lies
 * twice over texts that mustn't be read any more.
 */
export const RndBlurView = ({
  style,
  backgroundColor = TINT,
  androidRadius = 0,
}: RndBlurViewProps) => (
  <View style={[style, { backgroundColor }]}>
    {androidRadius > READABLE_RADIUS && (
      <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
    )}
  </View>
);
