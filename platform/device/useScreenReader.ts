import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

export function useScreenReader() {
  const [isEnabled, setEnabled] = useState(false);

  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setEnabled);
    void AccessibilityInfo.isScreenReaderEnabled().then(setEnabled);
    return () => subscription.remove();
  }, []);

  return isEnabled;
}
