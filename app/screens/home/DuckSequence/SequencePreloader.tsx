import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { runAfterStartup } from '@/app/state/runAfterStartup';
import { SequenceImage } from './SequenceImage';
import { SEQUENCES, type SequenceKey } from './sequences';

const ANIMATIONS: SequenceKey[] = [
  'blink_state',
  'kick_state',
  'look_left_state',
  'look_left_idle_state',
];

/** Plays each animation once invisibly, so that it can start without a delay later. */
export function SequencePreloader({ isPlaying }: { isPlaying: boolean }) {
  // The images are large, so they are loaded after the startup.
  const [index, setIndex] = useState(-1);
  const [loadedIndex, setLoadedIndex] = useState<number>();
  const key = ANIMATIONS[index];

  useEffect(() => {
    const timer = runAfterStartup(() => setIndex(0));
    return () => clearTimeout(timer);
  }, []);
  const isRunning = isPlaying && loadedIndex === index;

  useEffect(() => {
    if (!isRunning || !key) return;
    const timer = setTimeout(() => setIndex(index + 1), SEQUENCES[key].durationMs);
    return () => clearTimeout(timer);
  }, [isRunning, key, index]);

  if (!key) return null;

  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.invisible}>
      <View style={styles.image}>
        <SequenceImage source={SEQUENCES[key].source} onLoadEnd={() => setLoadedIndex(index)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  invisible: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    opacity: 0.01,
    pointerEvents: 'none',
  },
  image: { width: 192, height: 192 },
});
