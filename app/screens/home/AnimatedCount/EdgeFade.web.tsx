import { View, type ViewStyle } from 'react-native';
import { type EdgeFadeProps } from './EdgeFade';

const FADE = 'linear-gradient(transparent, #000 18%, #000 82%, transparent)';

export function EdgeFade({ width, height, children }: EdgeFadeProps) {
  return <View style={{ width, height, maskImage: FADE } as ViewStyle}>{children}</View>;
}
