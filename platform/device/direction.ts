import { useEffect } from 'react';
import { I18nManager } from 'react-native';

/** For the root view. A phone turns its layouts by itself, at the next start. */
export function useDirectionProps(isRightToLeft: boolean) {
  useEffect(() => {
    I18nManager.allowRTL(isRightToLeft);
    I18nManager.forceRTL(isRightToLeft);
  }, [isRightToLeft]);
  return {};
}
