import { type ImageStyle } from 'expo-image';
import { type StyleProp } from 'react-native';
import { usePhotoUri } from '@/platform/photos/photoUri';
import { RndFastImage } from '@/app/ui/images/RndFastImage';

interface WeightPhotoProps {
  /** A stored photo, or the URI of a new one. */
  path?: string;
  placeholder: number;
  style?: StyleProp<ImageStyle>;
}

export function WeightPhoto({ path, placeholder, style }: WeightPhotoProps) {
  const uri = usePhotoUri(path);
  return (
    <RndFastImage
      accessibilityLabel=""
      source={{ uri }}
      defaultSource={placeholder}
      recyclingKey={path}
      style={style}
    />
  );
}
