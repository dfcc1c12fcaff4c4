import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme';

const MAX_VOLUME = 64;
const MIN_HEIGHT = 26;
const SPRING = { mass: 0.4, damping: 12, stiffness: 160 };

/** Random, so that the bars move differently. */
function getHeight(volume: number) {
  const audibleVolume = Math.min(Math.max(volume, 0), MAX_VOLUME);
  return MIN_HEIGHT + audibleVolume * (0.6 + Math.random() * 1.7);
}

const useHeightStyle = (height: SharedValue<number>) =>
  useAnimatedStyle(() => ({ height: height.get() }));

function useBarStyles(metering: number) {
  const first = useSharedValue(10);
  const second = useSharedValue(10);
  const third = useSharedValue(10);
  const fourth = useSharedValue(10);

  useEffect(() => {
    for (const height of [first, second, third, fourth]) {
      height.set(withSpring(getHeight(metering), SPRING));
    }
  }, [metering, first, second, third, fourth]);

  return [
    useHeightStyle(first),
    useHeightStyle(second),
    useHeightStyle(third),
    useHeightStyle(fourth),
  ];
}

/** `metering` is the volume from 0 to 64. */
export function VoiceBars({ metering }: { metering: number }) {
  const { dark } = useTheme();
  const barStyles = useBarStyles(metering);

  return (
    <View style={styles.row}>
      {barStyles.map((heightStyle, index) => (
        <Animated.View key={index} style={[styles.bar, { backgroundColor: dark }, heightStyle]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    // Also the maximum height of the bars. Shrinks in a short window.
    height: 168,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
  },
  bar: { width: 26, maxHeight: '100%', borderRadius: 13 },
});
