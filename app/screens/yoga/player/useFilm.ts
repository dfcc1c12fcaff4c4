import { useIsFocused } from '@react-navigation/native';
import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoSource } from 'expo-video';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { stopTimeUpdates, playVideo } from '@/platform/video/playVideo';
import { setVideoMuted, seekVideo } from '@/platform/video/setVideo';
import { useDebounce } from '@/framework/utils/useDebounce';
import { createReports, VIDEO_PROGRESS_UPDATE_INTERVAL } from './timing';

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
export function useFilm({
  source,
  startAt,
  duration,
  isMuted,
  onStop,
  onEnd,
}: VideoPlaybackOptions) {
  const film = useVideoPlayer(source, player => {
    player.timeUpdateEventInterval = VIDEO_PROGRESS_UPDATE_INTERVAL / 1000;
  });
  const isFocused = useIsFocused();
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>(() =>
    film.status === 'readyToPlay' ? 'ready' : 'loading',
  );
  const [isPlaying, setPlaying] = useState(false);
  const [isPaused, setPaused] = useState(false);
  const [isEnded, setEnded] = useState(false);
  const position = useSharedValue(startAt);
  const [reports] = useState(() => createReports(startAt));
  const isBegun = useRef(false);

  function begin() {
    if (isBegun.current) return;
    isBegun.current = true;
    if (startAt > 0) seekVideo(film, startAt);
    if (!isPaused) playVideo(film);
  }

  useEventListener(film, 'statusChange', ({ status }) => {
    if (status === 'error') setState('failed');
    if (status === 'loading') setState('loading');
    if (status !== 'readyToPlay') return;
    setState('ready');
    begin();
  });
  useEventListener(film, 'playingChange', change => setPlaying(change.isPlaying));
  useEventListener(film, 'timeUpdate', ({ currentTime }) => {
    if (state === 'ready' && reports.counts(currentTime)) position.set(currentTime);
  });
  useEventListener(film, 'playToEnd', () => {
    if (isEnded) return;
    setEnded(true);
    onEnd();
  });

  // Some load no more than a first picture until they are to play, and play only in their view.
  const start = useEffectEvent(() => (state === 'ready' ? begin() : playVideo(film)));
  useEffect(() => {
    start();
    return () => stopTimeUpdates(film);
  }, [film]);

  useEffect(() => setVideoMuted(film, isMuted), [film, isMuted]);
  useEffect(() => {
    if (!isFocused) film.pause();
  }, [film, isFocused]);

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
    seekVideo(film, Math.min(seconds, duration - END_MARGIN));
    if (isEnded) playVideo(film);
    setEnded(false);
  }

  function toggle() {
    if (isEnded) return seek(0);
    if (isPaused) playVideo(film);
    else film.pause();
    setPaused(!isPaused);
  }

  return { film, position, state, isPaused, isEnded, seek, toggle };
}
