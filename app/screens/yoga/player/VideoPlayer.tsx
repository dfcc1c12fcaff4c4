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
import { type VideoTimecode } from '../catalogue';
import { PlayList } from './PlayList';
import { getTimeDiffString } from './timing';
import { useVideoPlayback } from './useVideoPlayback';
import { VideoPlayerControls } from './VideoPlayerControls';
import { VideoPlayerNavBar } from './VideoPlayerNavBar';
import { VideoPlayerSeekbar } from './VideoPlayerSeekbar';

const CONTROLS_HIDE_DELAY_MS = 5000;
const DIMMED = 0.64;
const FADE = { transitionProperty: 'opacity', transitionDuration: 250 } as const;

/** How a film begins: anew, or where an earlier try has failed. */
export interface InitialPlayback {
  startAt: number;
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
  /** After the end there is nothing left to miss. */
  onBackPress: (isEnded: boolean) => void;
  onRetry: (start: InitialPlayback) => void;
}

/** A film with its controls, which leave it alone while nobody needs them. */
export function VideoPlayer({
  title,
  subtitle,
  source,
  timecodes,
  videoTotalDuration,
  isLandscape,
  startAt,
  initialMuted,
  onRotatePress,
  onBackPress,
  onRetry,
}: VideoPlayerProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const [muted, setMuted] = useState(initialMuted);
  const [areControlsVisible, setAwake] = useState(true);
  const [isDragged, setDragged] = useState(false);
  const [isPlaylistShowed, setPlaylistShowed] = useState(false);
  const [lastInteraction, setLastUse] = useState({ seconds: startAt });
  const { player, position, state, isPaused, isEnded, seek, toggle } = useVideoPlayback({
    source,
    startAt,
    duration: videoTotalDuration,
    isMuted: muted,
    onStop: () => setAwake(true),
    onEnd() {
      setAwake(true);
      AnalyticsEvents.Wellness.Yoga.action(AnalyticsYogaAction.complete);
    },
  });
  const remaining = useDerivedValue(() => getTimeDiffString(position.get(), videoTotalDuration));

  const isFailed = state === 'failed';
  const controlsShowed = areControlsVisible || isFailed;
  // Who hears them can't find them once they have gone.
  const isScreenReaderEnabled = useScreenReader();
  const isNeeded = isScreenReaderEnabled || isPaused || isEnded || isDragged || isPlaylistShowed;
  useDebounce(
    () => {
      if (!isNeeded) setAwake(false);
    },
    CONTROLS_HIDE_DELAY_MS,
    [isNeeded, areControlsVisible, muted, lastInteraction],
  );

  /** Whoever uses the controls sees them, also by keyboard after they have gone. */
  function noteInteraction() {
    setAwake(true);
    setLastUse({ seconds: position.get() });
  }

  function handleTap() {
    setLastUse({ seconds: position.get() });
    setAwake(!areControlsVisible);
    setPlaylistShowed(false);
  }

  function openPlaylist() {
    setPlaylistShowed(true);
    noteInteraction();
  }

  function skipTo(seconds: number) {
    seek(seconds);
    noteInteraction();
  }

  return (
    <View style={[styles.player, { backgroundColor: colors.black }]}>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <VideoView
          player={player}
          contentFit="contain"
          nativeControls={false}
          playsInline
          style={styles.film}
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
          { backgroundColor: colors.black, opacity: controlsShowed ? DIMMED : 0 },
        ]}
      />
      <FadingControls
        isVisible={!controlsShowed}
        style={[styles.remaining, { bottom: Math.max(bottom, 12) }]}
      >
        <ReanimatedText text={remaining} style={[styles.remainingText, { color: colors.onDark }]} />
      </FadingControls>

      <FadingControls
        isVisible={controlsShowed}
        onFocus={noteInteraction}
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
        <FadingControls isVisible={!(isLandscape && isPlaylistShowed)} style={styles.centre}>
          {isFailed ? (
            <Failure onRetry={() => onRetry({ startAt: position.get(), initialMuted: muted })} />
          ) : (
            <VideoPlayerControls
              timecodes={timecodes ?? []}
              videoSecondsPlayed={position}
              paused={isPaused}
              isVideoEnded={isEnded}
              onMainButtonPress={() => {
                toggle();
                noteInteraction();
              }}
              onSeek={skipTo}
            />
          )}
        </FadingControls>
        <FadingControls isVisible={!isPlaylistShowed} style={styles.bottom}>
          <VideoPlayerSeekbar
            videoSecondsPlayed={position}
            announcedSeconds={lastInteraction.seconds}
            videoTotalDuration={videoTotalDuration}
            onSeek={skipTo}
            onInteractionStart={() => setDragged(true)}
            onInteractionEnd={() => setDragged(false)}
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
                noteInteraction();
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
      {timecodes && isPlaylistShowed && (
        <PlayList
          title={t('yoga.exerciseList')}
          items={timecodes}
          videoSecondsPlayed={position}
          onSelect={({ startInSeconds }) => seek(startInSeconds)}
          onClose={() => setPlaylistShowed(false)}
        />
      )}
    </View>
  );
}

type FadingControlsProps = React.ComponentProps<typeof Animated.View> & { isVisible: boolean };

/** What has faded takes no touches, and isn't read out. */
function FadingControls({ isVisible, style, ...view }: FadingControlsProps) {
  return (
    <Animated.View
      {...view}
      aria-hidden={!isVisible}
      pointerEvents={isVisible ? 'box-none' : 'none'}
      style={[style, FADE, { opacity: isVisible ? 1 : 0 }]}
    />
  );
}

function Failure({ onRetry }: { onRetry: () => void }) {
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
  film: { width: '100%', height: '100%' },
  remaining: { position: 'absolute', right: 16 },
  remainingText: {
    ...Typography.Title28Bold,
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
  },
  controls: { position: 'absolute', left: 0, right: 0 },
  centre: {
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
