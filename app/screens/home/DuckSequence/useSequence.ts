import { useEffect, useState } from 'react';
import {
  getEndedSequenceState,
  getInitialSequenceState,
  getPressedSequenceState,
} from './sequenceState';

/** Leads the duck from one picture to the next; a picture's time begins when it has loaded. */
export function useSequence(isPlaying: boolean) {
  const [state, setState] = useState(getInitialSequenceState);
  const [loadedIteration, setLoadedIteration] = useState<number>();
  const { sequenceKey, durationMs, iteration } = state;
  const isRunning = isPlaying && loadedIteration === iteration;

  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setState(getEndedSequenceState), durationMs);
    return () => clearTimeout(timer);
  }, [isRunning, iteration, durationMs]);

  return {
    sequenceKey,
    handleLoad: () => setLoadedIteration(iteration),
    answerTap: () => setState(getPressedSequenceState),
  };
}
