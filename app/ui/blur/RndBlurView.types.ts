import { type BlurTint } from 'expo-blur';
import { type StyleProp, type ViewStyle } from 'react-native';

export interface RndBlurViewProps {
  style?: StyleProp<ViewStyle>;
  /** Tint over the blurred content. */
  backgroundColor?: string;
  /** Blur radius in points, for browsers too. Android replaces the blur with a tint. */
  androidRadius?: number;
  iosAmount?: number;
  iosBlurType?: BlurTint;
  /** Used if the user reduces transparency. */
  iosFallbackColor?: string;
  iosOverlayColor?: string;
}

export const DEFAULT_TINT = 'rgba(255, 255, 255, 0.6)';
