import { type TextStyle, useWindowDimensions } from 'react-native';
import { textZoom } from '@/platform/device/textZoom';

const LARGE = 1.25;

/** How much larger than usual the person reads. */
export const useTextScale = () => useWindowDimensions().fontScale * textZoom;

/** Whether texts are so large that what usually stands beside them goes below. */
export const useIsLargeText = () => useTextScale() > LARGE;

const LARGEST = 1.4;

/** For texts that have no room to grow further: some 40 % larger than usual is the most. */
export function useLimitedScale() {
  const factor = Math.min(1, LARGEST / useTextScale());
  return ({ fontSize = 14, lineHeight = 20, ...style }: TextStyle): TextStyle => ({
    ...style,
    fontSize: fontSize * factor,
    lineHeight: lineHeight * factor,
  });
}
