import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { type SequenceImageProps } from './SequenceImage';
import { SEQUENCES } from './sequences';

const STILL = SEQUENCES.empty_state.source;

/** How long the browser may take to paint a picture that it has loaded. */
const PAINT_MS = 150;

// The picture's own size would win over its edges.
const styles = StyleSheet.create({
  picture: { position: 'absolute', width: '100%', height: '100%' },
  // Browsers discard a picture that is fully transparent, and would have to decode it again.
  hidden: { opacity: 0.01 },
});

/**
 * In the browser only this image restarts an animation that returns. Until the first frame is painted
 * its place would be empty, so the still picture, which every animation begins and ends with, is below.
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
        style={[styles.picture, !isStill && paintedSource === source && styles.hidden]}
      />
      <Image
        source={source}
        defaultSource={STILL}
        resizeMode="contain"
        onLoadEnd={handleLoadEnd}
        style={[styles.picture, isStill && styles.hidden]}
      />
    </>
  );
}
