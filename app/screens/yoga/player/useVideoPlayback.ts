import { useIsFocused } from '@react-navigation/native';
import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoSource } from 'expo-video';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { stopTimeUpdates, playVideo } from '@/platform/video/playVideo';
import { setVideoMuted, seekVideo } from '@/platform/video/setVideo';
import { useDebounce } from '@/framework/utils/useDebounce';
import { createTimeUpdateFilter, VIDEO_PROGRESS_UPDATE_INTERVAL } from './timing';

/** Delay before the buttons reflect a changed playback state, to ignore short interruptions. */
const STATE_DEBOUNCE_MS = 700;
/** Loading for longer is shown as an error, until the video is ready after all. */
const LOADING_TIMEOUT_MS = 20_000;
/** Prevents seeking to the very end, where some players restart the video. */
const END_MARGIN_SECONDS = 0.1;

interface VideoPlaybackOptions {
  source: VideoSource;
  startSeconds: number;
  /** In seconds. */
  duration: number;
  isMuted: boolean;
  /** Called when something other than `toggle` pauses playback, such as a phone call. */
  onStop: () => void;
  onEnd: () => void;
}

/** Starts automatically. The position is a shared value, to avoid re-renders. */
export function useVideoPlayback({
  source,
  startSeconds,
  duration,
  isMuted,
  onStop,
  onEnd,
}: VideoPlaybackOptions) {
  const player = useVideoPlayer(source, player => {
    player.timeUpdateEventInterval = VIDEO_PROGRESS_UPDATE_INTERVAL / 1000;
  });
  const isFocused = useIsFocused();
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>(() =>
    player.status === 'readyToPlay' ? 'ready' : 'loading',
  );
  const [isPlaying, setPlaying] = useState(false);
  const [isPaused, setPaused] = useState(false);
  const [isEnded, setEnded] = useState(false);
  const position = useSharedValue(startSeconds);
  const [timeUpdates] = useState(() => createTimeUpdateFilter(startSeconds));
  const hasStarted = useRef(false);

  function startOnce() {
    if (hasStarted.current) return;
    hasStarted.current = true;
    if (startSeconds > 0) seekVideo(player, startSeconds);
    if (!isPaused) playVideo(player);
  }

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') setState('failed');
    if (status === 'loading') setState('loading');
    if (status !== 'readyToPlay') return;
    setState('ready');
    startOnce();
  });
  useEventListener(player, 'playingChange', change => setPlaying(change.isPlaying));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (state === 'ready' && timeUpdates.accepts(currentTime)) position.set(currentTime);
  });
  useEventListener(player, 'playToEnd', () => {
    if (isEnded) return;
    setEnded(true);
    onEnd();
  });

  // Some players load only the first frame until `play()` is called, which needs a mounted view.
  const start = useEffectEvent(() => (state === 'ready' ? startOnce() : playVideo(player)));
  useEffect(() => {
    start();
    return () => stopTimeUpdates(player);
  }, [player]);

  useEffect(() => setVideoMuted(player, isMuted), [player, isMuted]);
  useEffect(() => {
    if (!isFocused) player.pause();
  }, [player, isFocused]);

  useDebounce(
    () => {
      if (state !== 'ready' || isEnded || isPaused === !isPlaying) return;
      setPaused(!isPlaying);
      if (!isPlaying) onStop();
    },
    STATE_DEBOUNCE_MS,
    [state, isEnded, isPlaying, isPaused],
  );
  useDebounce(
    () => {
      if (state === 'loading' && !isPaused) setState('failed');
    },
    LOADING_TIMEOUT_MS,
    [state, isPaused],
  );

  function seek(seconds: number) {
    timeUpdates.expectPosition(seconds);
    position.set(seconds);
    seekVideo(player, Math.min(seconds, duration - END_MARGIN_SECONDS));
    if (isEnded) playVideo(player);
    setEnded(false);
  }

  function toggle() {
    if (isEnded) return seek(0);
    if (isPaused) playVideo(player);
    else player.pause();
    setPaused(!isPaused);
  }

  return { player, position, state, isPaused, isEnded, seek, toggle };
}
