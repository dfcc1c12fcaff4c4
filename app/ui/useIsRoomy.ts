import { useWindowDimensions } from 'react-native';

const ROOMY_WIDTH = 375;

/** Whether the window has room for amounts beside each other in their usual size. */
export const useIsRoomy = () => useWindowDimensions().width >= ROOMY_WIDTH;
