import { useWindowDimensions } from 'react-native';
import { useFontScale } from './useFontScale';

const WIDE_LAYOUT_WIDTH = 375;

/** Whether the window is wide enough for several values in a row, at the current font scale. */
export const useIsWideLayout = () =>
  useWindowDimensions().width / useFontScale() >= WIDE_LAYOUT_WIDTH;
