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
import { answerTouch, getRemainingTime, type StorySide } from './playback';

interface StoriesPlayback {
  count: number;
  onComplete: () => void;
  onChangeStoryIndex?: (index: number) => void;
}

/** Plays stories one after the other, and lets a finger hold, skip and repeat them. */
export function useStoriesPlayback({ count, onComplete, onChangeStoryIndex }: StoriesPlayback) {
  // A new object for each start: the same story may begin anew.
  const [run, setRun] = useState({ index: 0, from: 0 });
  const { index } = run;
  const [isPaused, setPaused] = useState(false);
  // Who hears a story mustn't lose it in the middle of a sentence.
  const isStill = useScreenReader() || isPaused;
  /** Of the shown story, 0 to 100. */
  const progress = useSharedValue(0);
  const touchedAt = useRef(0);

  const show = (next: number) => setRun({ index: next, from: 0 });
  const goOn = () => (index < count - 1 ? show(index + 1) : onComplete());
  const finish = useEffectEvent(goOn);
  const reportIndex = useEffectEvent((shown: number) => onChangeStoryIndex?.(shown));

  useEffect(() => reportIndex(index), [index]);
  useEffect(() => {
    const end = () => finish();
    const timing = {
      duration: getRemainingTime(run.from),
      easing: Easing.linear,
      // It counts the time to read, which nobody wants reduced.
      reduceMotion: ReduceMotion.Never,
    };
    progress.set(run.from);
    if (isStill) return;
    progress.set(
      withTiming(100, timing, isWhole => {
        if (isWhole) scheduleOnRN(end);
      }),
    );
    return () => cancelAnimation(progress);
  }, [run, isStill, progress]);

  const resume = () => setRun({ index, from: progress.get() });

  function hold({ nativeEvent }: GestureResponderEvent) {
    touchedAt.current = nativeEvent.timestamp;
    cancelAnimation(progress);
  }

  // Nobody reads behind another app.
  useAppState({ onBackground: () => cancelAnimation(progress), onForeground: resume });

  function release(side: StorySide, { nativeEvent }: GestureResponderEvent) {
    // By the finger's own times: a busy phone hears of a short touch's end late.
    const lastedMs = nativeEvent.timestamp - touchedAt.current;
    const answers = {
      resume,
      restart: () => show(index),
      previous: () => show(index - 1),
      goOn,
    };
    answers[answerTouch({ side, lastedMs, index, progress: progress.get() })]();
  }

  const getTouchProps = (side: StorySide): ViewProps => ({
    onStartShouldSetResponder: () => true,
    onResponderGrant: hold,
    onResponderRelease: event => release(side, event),
    onResponderTerminate: resume,
  });

  function togglePause() {
    resume();
    setPaused(!isPaused);
  }

  return {
    index,
    isPaused,
    togglePause,
    progress,
    getTouchProps,
    /** The keyboard's and the screen reader's way through the stories. */
    step: (by: number) => (by > 0 ? goOn() : show(Math.max(0, index - 1))),
  };
}
