import { type ImageStyle } from 'expo-image';
import { type StyleProp } from 'react-native';
import { usePhotoSource } from '@/platform/photos/photoSource';
import { RndFastImage } from '@/app/ui/pictures/RndFastImage';

interface WeightPhotoProps {
  /** A stored photo, or one that was just taken or chosen. */
  path?: string;
  /** Stands in for a photo that isn't there. */
  portrait: number;
  style?: StyleProp<ImageStyle>;
}

export function WeightPhoto({ path, portrait, style }: WeightPhotoProps) {
  const uri = usePhotoSource(path);
  return (
    <RndFastImage
      accessibilityLabel=""
      source={{ uri }}
      defaultSource={portrait}
      recyclingKey={path}
      style={style}
    />
  );
}
