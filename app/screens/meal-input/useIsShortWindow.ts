import { useWindowDimensions } from 'react-native';

/** Whether there is little space, as with an open keyboard in a small phone's browser. */
export const useIsShortWindow = () => useWindowDimensions().height < 400;
