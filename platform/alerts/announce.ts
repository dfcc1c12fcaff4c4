import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say something that the person hasn't moved to. */
export const announce = (message: string) =>
  // Most are said while a screen or sheet goes, and an iPhone begins to read what comes to light.
  AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true, priority: 'high' });

/** Says what comes in place of the content that somebody is on; its title has the same words. */
export const announceContentChange = announce;
