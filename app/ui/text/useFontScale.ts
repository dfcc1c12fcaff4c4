import { createContext, useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { rootFontScale } from '@/platform/device/rootFontScale';

const LARGE = 1.25;

/** Within it texts have their usual size: a picture that is sent to others can't grow or scroll. */
export const UnscaledTexts = createContext(false);

/** How much larger than usual the person reads. */
export function useFontScale() {
  const scale = useWindowDimensions().fontScale * rootFontScale;
  return useContext(UnscaledTexts) ? 1 : scale;
}

/** Whether texts are so large that what usually stands beside them goes below. */
export const useIsLargeText = () => useFontScale() > LARGE;
