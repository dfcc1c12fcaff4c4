import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type GestureResponderEvent, type ViewProps } from 'react-native';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAppState } from '@/framework/utils/useAppState';
import { useScreenReader } from '@/platform/device/useScreenReader';
import { getTouchAction, getRemainingTime, type StorySide } from './playback';

interface StoriesPlayback {
  count: number;
  onComplete: () => void;
  onChangeStoryIndex?: (index: number) => void;
}

/** Playback of a list of stories. Touches pause, skip and repeat them. */
export function useStoriesPlayback({ count, onComplete, onChangeStoryIndex }: StoriesPlayback) {
  // A new object on each start, so that the same story can restart.
  const [playback, setPlayback] = useState({ index: 0, startProgress: 0 });
  const { index } = playback;
  const [isPaused, setPaused] = useState(false);
  // Screen reader users advance manually, since a story could end while it is being read out.
  const isStopped = useScreenReader() || isPaused;
  /** Progress of the current story in percent. */
  const progress = useSharedValue(0);
  const touchedAt = useRef(0);

  const show = (next: number) => setPlayback({ index: next, startProgress: 0 });
  const advance = () => (index < count - 1 ? show(index + 1) : onComplete());
  const handleEnd = useEffectEvent(advance);
  const reportIndex = useEffectEvent((shown: number) => onChangeStoryIndex?.(shown));

  useEffect(() => reportIndex(index), [index]);
  useEffect(() => {
    const end = () => handleEnd();
    const timing = {
      duration: getRemainingTime(playback.startProgress),
      easing: Easing.linear,
      // The animation measures reading time, so it runs even with reduced motion.
      reduceMotion: ReduceMotion.Never,
    };
    progress.set(playback.startProgress);
    if (isStopped) return;
    progress.set(
      withTiming(100, timing, isFinished => {
        if (isFinished) scheduleOnRN(end);
      }),
    );
    return () => cancelAnimation(progress);
  }, [playback, isStopped, progress]);

  const resume = () => setPlayback({ index, startProgress: progress.get() });

  function handleTouchStart({ nativeEvent }: GestureResponderEvent) {
    touchedAt.current = nativeEvent.timestamp;
    cancelAnimation(progress);
  }

  useAppState({ onBackground: () => cancelAnimation(progress), onForeground: resume });

  function handleTouchEnd(side: StorySide, { nativeEvent }: GestureResponderEvent) {
    // Uses the event's timestamps, since handlers may be delayed on a busy device.
    const durationMs = nativeEvent.timestamp - touchedAt.current;
    const actions = {
      resume,
      restart: () => show(index),
      previous: () => show(index - 1),
      next: advance,
    };
    actions[getTouchAction({ side, durationMs, index, progress: progress.get() })]();
  }

  const getTouchProps = (side: StorySide): ViewProps => ({
    onStartShouldSetResponder: () => true,
    onResponderGrant: handleTouchStart,
    onResponderRelease: event => handleTouchEnd(side, event),
    onResponderTerminate: resume,
  });

  function togglePause() {
    // Also called to pause: the effect would otherwise reset the progress to the last start.
    resume();
    setPaused(!isPaused);
  }

  return {
    index,
    isPaused,
    togglePause,
    progress,
    getTouchProps,
    /** For the keyboard and screen readers. */
    step: (change: number) => (change > 0 ? advance() : show(Math.max(0, index - 1))),
  };
}
