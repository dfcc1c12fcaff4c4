import { useWindowDimensions } from 'react-native';
import { useTextScale } from './useTextScale';

const ROOMY_WIDTH = 375;

/** Whether the window has room for amounts beside each other in their usual size. */
export const useIsRoomy = () => useWindowDimensions().width / useTextScale() >= ROOMY_WIDTH;
