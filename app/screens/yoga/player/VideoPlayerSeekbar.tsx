import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ReanimatedText } from '@/app/ui/text';
import { leftToRight, Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { useAdjustableProps } from '@/app/ui/gestures/useAdjustableProps';
import { getTimeDiffString, VIDEO_PROGRESS_UPDATE_INTERVAL } from './timing';

/** For adjustments by keyboard or screen reader. */
const STEP_SECONDS = 10;
const PROGRESS_ANIMATION = { duration: VIDEO_PROGRESS_UPDATE_INTERVAL, easing: Easing.linear };

interface VideoPlayerSeekbarProps {
  videoSecondsPlayed: SharedValue<number>;
  /** Changes only on interaction, so that it isn't announced every second. */
  announcedSeconds: number;
  videoTotalDuration: number;
  onSeek: (seconds: number) => void;
  onInteractionStart: () => void;
  onInteractionEnd: () => void;
}

/** Shows and changes the playback position. Runs from left to right in all languages. */
export function VideoPlayerSeekbar({
  videoSecondsPlayed,
  announcedSeconds,
  videoTotalDuration,
  onSeek,
  onInteractionStart,
  onInteractionEnd,
}: VideoPlayerSeekbarProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isSliding = useSharedValue(false);
  const seekProgress = useSharedValue(0);
  const seekbarWidth = useSharedValue(1);

  const progress = useDerivedValue(() => {
    if (isSliding.get()) return seekProgress.get();
    // The animation takes one update interval, so it has to start that much before the end.
    const end = videoTotalDuration - VIDEO_PROGRESS_UPDATE_INTERVAL / 1000;
    return withTiming(Math.min(videoSecondsPlayed.get() / end, 1), PROGRESS_ANIMATION);
  });
  const playedStyle = useAnimatedStyle(() => ({ width: `${100 * progress.get()}%` }));
  const thumbStyle = useAnimatedStyle(() => ({
    left: `${100 * progress.get()}%`,
    transform: [{ scale: withTiming(isSliding.get() ? 2 : 1, { duration: 100 }) }],
  }));
  const timeStyle = useAnimatedStyle(() => ({
    left: `${100 * progress.get()}%`,
    opacity: withTiming(isSliding.get() ? 1 : 0, { duration: 100 }),
  }));
  const thumbTime = useDerivedValue(() =>
    getTimeDiffString(0, seekProgress.get() * videoTotalDuration),
  );
  const remaining = useDerivedValue(() =>
    getTimeDiffString(videoSecondsPlayed.get(), videoTotalDuration),
  );

  function finishSliding(fraction: number) {
    onSeek(fraction * videoTotalDuration);
    isSliding.set(false);
    onInteractionEnd();
  }

  const pan = Gesture.Pan()
    .hitSlop(16)
    .minDistance(0)
    .onStart(() => {
      scheduleOnRN(onInteractionStart);
    })
    .onChange(({ x }) => {
      seekProgress.set(Math.min(Math.max(x / seekbarWidth.get(), 0), 1));
      isSliding.set(true);
    })
    .onEnd(() => {
      scheduleOnRN(finishSliding, seekProgress.get());
    });
  const adjustableProps = useAdjustableProps(steps => {
    const target = videoSecondsPlayed.get() + steps * STEP_SECONDS;
    onSeek(Math.min(Math.max(target, 0), videoTotalDuration));
  });

  return (
    <View style={[styles.row, leftToRight]}>
      <GestureDetector gesture={pan}>
        <View
          accessible
          tabIndex={0}
          accessibilityRole="adjustable"
          accessibilityLabel={t('accessibility.videoPositionLabel')}
          aria-valuemin={0}
          aria-valuemax={Math.round(videoTotalDuration)}
          aria-valuenow={Math.round(announcedSeconds)}
          aria-valuetext={getTimeDiffString(0, announcedSeconds)}
          {...adjustableProps}
          onLayout={({ nativeEvent }) => seekbarWidth.set(nativeEvent.layout.width)}
          style={styles.bar}
        >
          <View style={[styles.line, { backgroundColor: withAlpha(colors.onDark, 0.32) }]} />
          <Animated.View style={[styles.line, { backgroundColor: colors.onDark }, playedStyle]} />
          <Animated.View style={[styles.thumb, { backgroundColor: colors.onDark }, thumbStyle]} />
          <Animated.View aria-hidden pointerEvents="none" style={[styles.thumbTime, timeStyle]}>
            <ReanimatedText text={thumbTime} style={[styles.time, { color: colors.onDark }]} />
          </Animated.View>
        </View>
      </GestureDetector>
      <ReanimatedText
        text={remaining}
        style={[styles.time, styles.remaining, { color: colors.onDark }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Minimum touch target size.
  bar: { flex: 1, height: 44, marginVertical: -12, justifyContent: 'center' },
  line: { position: 'absolute', left: 0, width: '100%', height: 2, borderRadius: 1 },
  thumb: { position: 'absolute', width: 8, height: 8, marginLeft: -4, borderRadius: 4 },
  thumbTime: { position: 'absolute', bottom: 42, width: 48, marginLeft: -24 },
  time: { ...Typography.Rounded13Medium, fontVariant: ['tabular-nums'], textAlign: 'center' },
  remaining: { width: 48, textAlign: 'right' },
});
