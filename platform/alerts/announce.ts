import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say something that the person hasn't moved to. */
export const announce = (message: string) => AccessibilityInfo.announceForAccessibility(message);
