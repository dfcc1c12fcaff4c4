import { type VideoSource, VideoView } from 'expo-video';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useDerivedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsYogaAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useDebounce } from '@/framework/utils/useDebounce';
import { useScreenReader } from '@/platform/device/useScreenReader';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { ReanimatedText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { type VideoTimecode } from '../yogaCourses';
import { PlayList } from './PlayList';
import { getTimeDiffString } from './timing';
import { useVideoPlayback } from './useVideoPlayback';
import { VideoPlayerControls } from './VideoPlayerControls';
import { VideoPlayerNavBar } from './VideoPlayerNavBar';
import { VideoPlayerSeekbar } from './VideoPlayerSeekbar';

const CONTROLS_HIDE_DELAY_MS = 5000;
const OVERLAY_OPACITY = 0.64;
const FADE = { transitionProperty: 'opacity', transitionDuration: 250 } as const;

/** Initial state of the player. Restores position and sound after an error. */
export interface InitialPlayback {
  startSeconds: number;
  initialMuted: boolean;
}

interface VideoPlayerProps extends InitialPlayback {
  title: string;
  subtitle: string;
  source: VideoSource;
  timecodes?: readonly VideoTimecode[];
  videoTotalDuration: number;
  isLandscape: boolean;
  onRotatePress: () => void;
  /** After the end, the player closes without confirmation. */
  onBackPress: (isEnded: boolean) => void;
  onRetry: (start: InitialPlayback) => void;
}

export function VideoPlayer({
  title,
  subtitle,
  source,
  timecodes,
  videoTotalDuration,
  isLandscape,
  startSeconds,
  initialMuted,
  onRotatePress,
  onBackPress,
  onRetry,
}: VideoPlayerProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const [muted, setMuted] = useState(initialMuted);
  const [areControlsVisible, setControlsVisible] = useState(true);
  const [isSeeking, setSeeking] = useState(false);
  const [isPlaylistVisible, setPlaylistVisible] = useState(false);
  // An object, so that each interaction restarts the timer that hides the controls.
  const [lastInteraction, setLastInteraction] = useState({ seconds: startSeconds });
  const { player, position, state, isPaused, isEnded, seek, toggle } = useVideoPlayback({
    source,
    startSeconds,
    duration: videoTotalDuration,
    isMuted: muted,
    onStop: () => setControlsVisible(true),
    onEnd() {
      setControlsVisible(true);
      AnalyticsEvents.Wellness.Yoga.action(AnalyticsYogaAction.complete);
    },
  });
  const remaining = useDerivedValue(() => getTimeDiffString(position.get(), videoTotalDuration));

  const isFailed = state === 'failed';
  const showControls = areControlsVisible || isFailed;
  // Hidden controls would be unreachable for screen readers.
  const isScreenReaderEnabled = useScreenReader();
  const areControlsNeeded =
    isScreenReaderEnabled || isPaused || isEnded || isSeeking || isPlaylistVisible;
  useDebounce(
    () => {
      if (!areControlsNeeded) setControlsVisible(false);
    },
    CONTROLS_HIDE_DELAY_MS,
    [areControlsNeeded, areControlsVisible, muted, lastInteraction],
  );

  /** Also called on keyboard focus, so that hidden controls appear. */
  function handleInteraction() {
    setControlsVisible(true);
    setLastInteraction({ seconds: position.get() });
  }

  function handleTap() {
    setLastInteraction({ seconds: position.get() });
    setControlsVisible(!areControlsVisible);
    setPlaylistVisible(false);
  }

  function openPlaylist() {
    setPlaylistVisible(true);
    handleInteraction();
  }

  function skipTo(seconds: number) {
    seek(seconds);
    handleInteraction();
  }

  return (
    <View style={[styles.player, { backgroundColor: colors.black }]}>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <VideoView
          player={player}
          contentFit="contain"
          nativeControls={false}
          playsInline
          style={styles.video}
        />
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-hidden={isScreenReaderEnabled}
        onPress={handleTap}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        pointerEvents="none"
        style={[
          StyleSheet.absoluteFill,
          FADE,
          { backgroundColor: colors.black, opacity: showControls ? OVERLAY_OPACITY : 0 },
        ]}
      />
      <FadingControls
        isVisible={!showControls}
        style={[styles.remaining, { bottom: Math.max(bottom, 12) }]}
      >
        <ReanimatedText text={remaining} style={[styles.remainingText, { color: colors.onDark }]} />
      </FadingControls>

      <FadingControls
        isVisible={showControls}
        onFocus={handleInteraction}
        style={[
          styles.controls,
          { top: Math.max(top, 20), bottom, marginHorizontal: isLandscape ? 40 : 0 },
        ]}
      >
        <VideoPlayerNavBar
          title={title}
          subtitle={subtitle}
          muted={muted}
          onBackPress={() => onBackPress(isEnded)}
          onMutePress={setMuted}
        />
        <FadingControls isVisible={!(isLandscape && isPlaylistVisible)} style={styles.center}>
          {isFailed ? (
            <PlaybackError
              onRetry={() => onRetry({ startSeconds: position.get(), initialMuted: muted })}
            />
          ) : (
            <VideoPlayerControls
              timecodes={timecodes ?? []}
              videoSecondsPlayed={position}
              paused={isPaused}
              isVideoEnded={isEnded}
              onMainButtonPress={() => {
                toggle();
                handleInteraction();
              }}
              onSeek={skipTo}
            />
          )}
        </FadingControls>
        <FadingControls isVisible={!isPlaylistVisible} style={styles.bottom}>
          <VideoPlayerSeekbar
            videoSecondsPlayed={position}
            announcedSeconds={lastInteraction.seconds}
            videoTotalDuration={videoTotalDuration}
            onSeek={skipTo}
            onInteractionStart={() => setSeeking(true)}
            onInteractionEnd={() => setSeeking(false)}
          />
          <View style={styles.buttons}>
            {timecodes && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={t('yoga.exerciseList')}
                onPress={openPlaylist}
                style={({ pressed }) => [styles.listButton, pressed && styles.pressed]}
              >
                <Icons.px24.RectangleFillOnRectangleFill fill={colors.onDark} />
                <Text style={[styles.listText, { color: colors.onDark }]}>
                  {t('yoga.exerciseList')}
                </Text>
              </Pressable>
            )}
            <IconButton
              Icon={Icons.px24.RotateScreen}
              accessibilityLabel={t('accessibility.rotateLabel')}
              fillColor={colors.onDark}
              onPress={() => {
                onRotatePress();
                handleInteraction();
              }}
              style={styles.rotate}
            />
          </View>
        </FadingControls>
      </FadingControls>

      {state === 'loading' && !isPaused && (
        <View pointerEvents="none" style={[styles.spinner, { top, bottom }]}>
          <ActivityIndicator size={96} color={colors.onDark} />
        </View>
      )}
      {timecodes && isPlaylistVisible && (
        <PlayList
          title={t('yoga.exerciseList')}
          items={timecodes}
          videoSecondsPlayed={position}
          onSelect={({ startInSeconds }) => seek(startInSeconds)}
          onClose={() => setPlaylistVisible(false)}
        />
      )}
    </View>
  );
}

type FadingControlsProps = React.ComponentProps<typeof Animated.View> & { isVisible: boolean };

/** Ignores touches and is hidden from screen readers while invisible. */
function FadingControls({ isVisible, style, ...viewProps }: FadingControlsProps) {
  return (
    <Animated.View
      {...viewProps}
      aria-hidden={!isVisible}
      pointerEvents={isVisible ? 'box-none' : 'none'}
      style={[style, FADE, { opacity: isVisible ? 1 : 0 }]}
    />
  );
}

function PlaybackError({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={styles.failure}>
      <Text accessibilityRole="alert" style={[styles.failureText, { color: colors.onDark }]}>
        {t('auth.genericError')}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('tryAgain')}
        onPress={onRetry}
        style={({ pressed }) => [
          styles.retry,
          { backgroundColor: colors.glass },
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.listText, { color: colors.onDark }]}>{t('tryAgain')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { flex: 1, overflow: 'hidden' },
  video: { width: '100%', height: '100%' },
  remaining: { position: 'absolute', right: 16 },
  remainingText: {
    ...Typography.Title28Bold,
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
  },
  controls: { position: 'absolute', left: 0, right: 0 },
  center: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bottom: { position: 'absolute', left: 16, right: 16, bottom: 0 },
  buttons: { flexDirection: 'row', alignItems: 'center', paddingVertical: 18 },
  listButton: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  listText: Typography.Subheadline15Semibold,
  rotate: { marginStart: 'auto' },
  spinner: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  failure: { alignItems: 'center', gap: 16, paddingHorizontal: 32 },
  failureText: { ...Typography.Body17Regular, textAlign: 'center' },
  retry: { paddingVertical: 12, paddingHorizontal: 24, borderRadius: 999 },
  pressed: { opacity: 0.8 },
});
