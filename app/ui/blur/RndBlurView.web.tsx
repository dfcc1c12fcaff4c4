import { View, type ViewStyle } from 'react-native';
import { type RndBlurViewProps, TINT } from './RndBlurView.types';

/** Blurs and tints what lies behind it. */
export function RndBlurView({
  style,
  backgroundColor = TINT,
  androidRadius = 2,
}: RndBlurViewProps) {
  const blur = { backgroundColor, backdropFilter: `blur(${androidRadius}px)` } as ViewStyle;
  return <View style={[style, blur]} />;
}
