import { AccessibilityInfo, type HostInstance } from 'react-native';

/** TalkBack ignores elements that have only just been rendered. */
const DELAY_MS = 500;

/** Moves the screen reader's focus. Returns a function that cancels it. */
export function setAccessibilityFocus(instance: HostInstance) {
  const timer = setTimeout(
    () => AccessibilityInfo.sendAccessibilityEvent(instance, 'focus'),
    DELAY_MS,
  );
  return () => clearTimeout(timer);
}
