import { useEffect } from 'react';
import { I18nManager } from 'react-native';

/** Props for the root view. Native layouts change their direction at the next launch. */
export function useDirectionProps(isRightToLeft: boolean) {
  useEffect(() => {
    I18nManager.allowRTL(isRightToLeft);
    I18nManager.forceRTL(isRightToLeft);
  }, [isRightToLeft]);
  return {};
}
