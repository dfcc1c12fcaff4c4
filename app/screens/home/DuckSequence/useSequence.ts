import { useEffect, useState } from 'react';
import {
  getEndedSequenceState,
  getInitialSequenceState,
  getPressedSequenceState,
} from './sequenceState';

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
    handleTap: () => setState(getPressedSequenceState),
  };
}
