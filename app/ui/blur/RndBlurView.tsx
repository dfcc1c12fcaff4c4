import { View } from 'react-native';
import { type RndBlurViewProps, TINT } from './RndBlurView.types';

/** Android blurs nothing behind a view that isn't told what lies there: the tint alone covers it. */
export const RndBlurView = ({ style, backgroundColor = TINT }: RndBlurViewProps) => (
  <View style={[style, { backgroundColor }]} />
);
