import { I18nManager } from 'react-native';

export function useIsRightToLeft() {
  return I18nManager.isRTL;
}
