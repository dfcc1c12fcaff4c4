import { type BlurTint } from 'expo-blur';
import { type StyleProp, type ViewStyle } from 'react-native';

export interface RndBlurViewProps {
  style?: StyleProp<ViewStyle>;
  /** Tints what is blurred. */
  backgroundColor?: string;
  androidRadius?: number;
  iosAmount?: number;
  iosBlurType?: BlurTint;
  /** For people who have asked for less transparency. */
  iosFallbackColor?: string;
  iosOverlayColor?: string;
}

export const TINT = 'rgba(255, 255, 255, 0.6)';
