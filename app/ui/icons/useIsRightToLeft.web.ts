import { useLocaleContext } from 'react-native-web';

/** In the browser the direction comes from the `dir` of the nearest view that sets one. */
export function useIsRightToLeft() {
  return useLocaleContext().direction === 'rtl';
}
