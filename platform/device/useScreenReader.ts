import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

export function useScreenReader() {
  const [isOn, setOn] = useState(false);

  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
    void AccessibilityInfo.isScreenReaderEnabled().then(setOn);
    return () => subscription.remove();
  }, []);

  return isOn;
}
