import { useWindowDimensions } from 'react-native';
import { useFontScale } from './useFontScale';

const ROOMY_WIDTH = 375;

/** Whether the window has room for amounts beside each other in their usual size. */
export const useIsWideLayout = () => useWindowDimensions().width / useFontScale() >= ROOMY_WIDTH;
