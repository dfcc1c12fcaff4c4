import { useIsFocused } from '@react-navigation/native';
import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoSource } from 'expo-video';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { stopTimeUpdates, playVideo } from '@/platform/video/playVideo';
import { setVideoMuted, seekVideo } from '@/platform/video/setVideo';
import { useDebounce } from '@/framework/utils/useDebounce';
import { createTimeUpdateFilter, VIDEO_PROGRESS_UPDATE_INTERVAL } from './timing';

/** Buttons follow the film once it has rested for so long in what it does. */
const SETTLING_MS = 700;
/** A film that loads for longer has failed, until it comes after all. */
const STALLED_AFTER_MS = 20_000;
/** Before the very end, where some players would start over. */
const END_MARGIN = 0.1;

interface VideoPlaybackOptions {
  source: VideoSource;
  startAt: number;
  /** In seconds. */
  duration: number;
  isMuted: boolean;
  /** A call or another app has stopped it. */
  onStop: () => void;
  onEnd: () => void;
}

/** A film that begins by itself. Its position lives beside React: playing redraws nothing. */
export function useVideoPlayback({
  source,
  startAt,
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
  const position = useSharedValue(startAt);
  const [reports] = useState(() => createTimeUpdateFilter(startAt));
  const isBegun = useRef(false);

  function begin() {
    if (isBegun.current) return;
    isBegun.current = true;
    if (startAt > 0) seekVideo(player, startAt);
    if (!isPaused) playVideo(player);
  }

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') setState('failed');
    if (status === 'loading') setState('loading');
    if (status !== 'readyToPlay') return;
    setState('ready');
    begin();
  });
  useEventListener(player, 'playingChange', change => setPlaying(change.isPlaying));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (state === 'ready' && reports.accepts(currentTime)) position.set(currentTime);
  });
  useEventListener(player, 'playToEnd', () => {
    if (isEnded) return;
    setEnded(true);
    onEnd();
  });

  // Some load no more than a first picture until they are to play, and play only in their view.
  const start = useEffectEvent(() => (state === 'ready' ? begin() : playVideo(player)));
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
    SETTLING_MS,
    [state, isEnded, isPlaying, isPaused],
  );
  useDebounce(
    () => {
      if (state === 'loading' && !isPaused) setState('failed');
    },
    STALLED_AFTER_MS,
    [state, isPaused],
  );

  function seek(seconds: number) {
    reports.await(seconds);
    position.set(seconds);
    seekVideo(player, Math.min(seconds, duration - END_MARGIN));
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
