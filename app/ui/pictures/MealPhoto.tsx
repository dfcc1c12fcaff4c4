import { Image, type ImageStyle } from 'expo-image';
import { type StyleProp } from 'react-native';
import { Pictures } from '@/app/assets/pictures';
import { dishImageAt } from '@/app/state/mealPlan/dishImages';
import { usePhotoUri } from '@/platform/photos/photoUri';

interface MealPhotoProps {
  /** A meal's `imgPath` or `imgThumbPath`. */
  path?: string;
  /** The same picture where it was taken, to be seen until the meal's own is there. */
  preview?: string;
  /** For a place as wide as the screen. */
  isLarge?: boolean;
  style?: StyleProp<ImageStyle>;
}

/** What to show for a stored path; nothing while it is looked for, or when it is missing. */
export function useMealPicture(path?: string, isLarge = false) {
  const dishImage = path ? dishImageAt(path, isLarge) : undefined;
  const uri = usePhotoUri(dishImage ? undefined : path);
  return dishImage ?? (uri ? { uri } : undefined);
}

/** The picture of a stored meal; an apple stands in for one that is missing. */
export function MealPhoto({ path, preview, isLarge, style }: MealPhotoProps) {
  const picture = useMealPicture(path, isLarge);
  const standIn = preview ? { uri: preview } : Pictures.meal.apple;
  return (
    <Image
      accessibilityLabel=""
      source={picture ?? standIn}
      placeholder={standIn}
      placeholderContentFit="cover"
      contentFit="cover"
      recyclingKey={preview ?? path}
      style={style}
    />
  );
}
