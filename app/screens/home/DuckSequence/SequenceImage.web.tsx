import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { type SequenceImageProps } from './SequenceImage';
import { SEQUENCES } from './sequences';

const STILL = SEQUENCES.empty_state.source;

/** Time that browsers may need to paint a loaded image. */
const PAINT_MS = 150;

// Without a size, the image would have its intrinsic one.
const styles = StyleSheet.create({
  image: { position: 'absolute', width: '100%', height: '100%' },
  // Browsers discard fully transparent images and would have to decode them again.
  hidden: { opacity: 0.01 },
});

/**
 * In browsers, only React Native's own `Image` restarts an animation that is shown again. The still
 * image below it fills the gap until the first frame is painted.
 */
export function SequenceImage({ source, onLoadEnd }: SequenceImageProps) {
  const [paintedSource, setPaintedSource] = useState<number>();
  const isStill = source === STILL;

  function handleLoadEnd() {
    onLoadEnd();
    setTimeout(() => setPaintedSource(source), PAINT_MS);
  }

  return (
    <>
      <Image
        source={STILL}
        resizeMode="contain"
        style={[styles.image, !isStill && paintedSource === source && styles.hidden]}
      />
      <Image
        source={source}
        defaultSource={STILL}
        resizeMode="contain"
        onLoadEnd={handleLoadEnd}
        style={[styles.image, isStill && styles.hidden]}
      />
    </>
  );
}
