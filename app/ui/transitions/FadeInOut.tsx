import { type ReactNode } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

interface FadeInOutProps {
  isVisible: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function FadeInOut({ isVisible, style, children }: FadeInOutProps) {
  if (!isVisible) return null;

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={style}>
      {children}
    </Animated.View>
  );
}
