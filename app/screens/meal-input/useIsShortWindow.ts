import { useWindowDimensions } from 'react-native';

/** In a small phone's browser an open keyboard leaves this little: room goes to what is typed. */
export const useIsShortWindow = () => useWindowDimensions().height < 400;
