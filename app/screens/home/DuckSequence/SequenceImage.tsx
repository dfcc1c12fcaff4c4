import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { SEQUENCES } from './sequences';

export interface SequenceImageProps {
  source: number;
  onLoadEnd: () => void;
}

/** Plays an animated image once. To play another, change `source`: a new element could flicker. */
export const SequenceImage = ({ source, onLoadEnd }: SequenceImageProps) => (
  <Image
    source={source}
    placeholder={SEQUENCES.empty_state.source}
    placeholderContentFit="contain"
    contentFit="contain"
    onLoadEnd={onLoadEnd}
    style={StyleSheet.absoluteFill}
  />
);
