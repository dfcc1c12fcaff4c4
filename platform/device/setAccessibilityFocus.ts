import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Android's screen reader overlooks what has only just come. */
const SETTLED_MS = 500;

/** Takes a screen reader to a text, such as the title of a page that has come in place of another. */
export function setAccessibilityFocus(text: HostInstance) {
  const timer = setTimeout(
    () => AccessibilityInfo.sendAccessibilityEvent(text, 'focus'),
    SETTLED_MS,
  );
  return () => clearTimeout(timer);
}
