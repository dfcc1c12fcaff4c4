import { AccessibilityInfo } from 'react-native';

/** Announces a message to screen readers without moving the focus. */
export const announce = (message: string) =>
  // Queued: when a screen or sheet closes, VoiceOver starts reading the one below.
  AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true, priority: 'high' });

/** Announces content that replaces the focused one. `message` must equal its title. */
export const announceContentChange = announce;
