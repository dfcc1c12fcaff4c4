import { useLocaleContext } from 'react-native-web';

/** The direction is set by the `dir` attribute of the closest ancestor. */
export function useIsRightToLeft() {
  return useLocaleContext().direction === 'rtl';
}
