import { Image, StyleSheet } from 'react-native';
import { type SequenceImageProps } from './SequenceImage';
import { SEQUENCES } from './sequences';

/** In the browser only this image starts a picture anew when it returns. */
export const SequenceImage = ({ source, onLoadEnd }: SequenceImageProps) => (
  <Image
    source={source}
    defaultSource={SEQUENCES.empty_state.source}
    resizeMode="contain"
    onLoadEnd={onLoadEnd}
    style={StyleSheet.absoluteFill}
  />
);
