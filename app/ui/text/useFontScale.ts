import { createContext, useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { rootFontScale } from '@/platform/device/rootFontScale';

const LARGE_TEXT_SCALE = 1.25;

/** Disables font scaling, for images that the user shares. */
export const UnscaledTextContext = createContext(false);

/** Font scale that the user has set on the device. */
export function useFontScale() {
  const scale = useWindowDimensions().fontScale * rootFontScale;
  return useContext(UnscaledTextContext) ? 1 : scale;
}

/** Whether text is so large that rows should wrap into columns. */
export const useIsLargeText = () => useFontScale() > LARGE_TEXT_SCALE;
