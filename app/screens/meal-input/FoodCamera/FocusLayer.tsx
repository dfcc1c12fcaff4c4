import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme';

const SIZE = 64;
const DURATION_MS = 800;

interface FocusLayerProps {
  onFocus: (point: { x: number; y: number }) => void;
}

export function FocusLayer({ onFocus }: FocusLayerProps) {
  const colors = useTheme();
  const [point, setPoint] = useState({ x: 0, y: 0 });
  const progress = useSharedValue(1);
  const markStyle = useAnimatedStyle(() => ({
    opacity: 1 - progress.get(),
    transform: [{ scale: 0.9 + 0.1 * progress.get() }],
  }));

  function focusAt(pressed: { x: number; y: number }) {
    setPoint(pressed);
    progress.set(0);
    progress.set(withTiming(1, { duration: DURATION_MS }));
    onFocus(pressed);
  }

  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderRelease={({ nativeEvent }) =>
        focusAt({ x: nativeEvent.locationX, y: nativeEvent.locationY })
      }
    >
      <Animated.View
        style={[
          styles.mark,
          // Physical coordinates, which aren't mirrored in right-to-left layouts.
          { left: point.x - SIZE / 2, top: point.y - SIZE / 2, borderColor: colors.brand },
          markStyle,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: 10,
    borderWidth: 2,
    pointerEvents: 'none',
  },
});
