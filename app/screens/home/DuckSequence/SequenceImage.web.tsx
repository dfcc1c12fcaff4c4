import { Image, StyleSheet } from 'react-native';
import { type SequenceImageProps } from './SequenceImage';
import { SEQUENCES } from './sequences';

// The picture's own size would win over its edges.
const styles = StyleSheet.create({
  picture: { position: 'absolute', width: '100%', height: '100%' },
});

/** In the browser only this image starts a picture anew when it returns. */
export const SequenceImage = ({ source, onLoadEnd }: SequenceImageProps) => (
  <Image
    source={source}
    defaultSource={SEQUENCES.empty_state.source}
    resizeMode="contain"
    onLoadEnd={onLoadEnd}
    style={styles.picture}
  />
);
