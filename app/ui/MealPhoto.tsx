import { Image, type ImageStyle } from 'expo-image';
import { type StyleProp } from 'react-native';
import { Pictures } from '@/app/assets/pictures';
import { dishImageAt } from '@/app/state/mealPlan/dishImages';
import { usePhotoSource } from '@/platform/photos/photoSource';

interface MealPhotoProps {
  /** A meal's `imgPath` or `imgThumbPath`. */
  path?: string;
  /** The same picture where it was taken, to be seen until the meal's own is there. */
  preview?: string;
  style?: StyleProp<ImageStyle>;
}

/** The picture of a stored meal; an apple stands in for one that is missing. */
export function MealPhoto({ path, preview, style }: MealPhotoProps) {
  const dishImage = path ? dishImageAt(path) : undefined;
  const uri = usePhotoSource(dishImage ? undefined : path);
  const standIn = preview ? { uri: preview } : Pictures.meal.apple;
  return (
    <Image
      accessibilityLabel=""
      source={dishImage ?? (uri ? { uri } : standIn)}
      placeholder={standIn}
      placeholderContentFit="cover"
      contentFit="cover"
      recyclingKey={preview ?? path}
      style={style}
    />
  );
}
