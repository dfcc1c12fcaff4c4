import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTheme, withAlpha } from '@/app/ui/theme';

interface StoriesProgressBarProps {
  storiesCount: number;
  currentIndex: number;
  /** Progress of the current story in percent. */
  currentProgress: SharedValue<number>;
  /** Milliseconds between updates of `currentProgress`. Use 0 if it is animated. */
  timeBetweenProgressUpdates?: number;
  accentColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function StoriesProgressBar({
  storiesCount,
  currentIndex,
  currentProgress,
  timeBetweenProgressUpdates = 250,
  accentColor,
  style,
}: StoriesProgressBarProps) {
  const colors = useTheme();
  const accent = accentColor ?? colors.onDark;
  const track = withAlpha(accent, 0.6);
  const shown = useDerivedValue(() => {
    const progress = currentProgress.get();
    if (progress === 0 || timeBetweenProgressUpdates === 0) return progress;
    return withTiming(progress, { duration: timeBetweenProgressUpdates, easing: Easing.linear });
  });
  const barStyle = useAnimatedStyle(() => ({ width: `${shown.get()}%` }));

  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: storiesCount }, (_, index) => (
        <View
          key={`video-progress-${index}`}
          style={[styles.segment, { backgroundColor: index < currentIndex ? accent : track }]}
        >
          {index === currentIndex && (
            <Animated.View style={[styles.bar, { backgroundColor: accent }, barStyle]} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch', marginHorizontal: -4 },
  segment: {
    flexGrow: 1,
    flexBasis: 0,
    height: 3,
    marginHorizontal: 4,
    borderRadius: 999,
    overflow: 'hidden',
  },
  bar: { height: '100%' },
});
