import { Image, type ImageStyle } from 'expo-image';
import { type StyleProp } from 'react-native';
import { Images } from '@/app/assets/images';
import { getDishImageFromPath } from '@/app/state/mealPlan/dishImages';
import { usePhotoUri } from '@/platform/photos/photoUri';

interface MealPhotoProps {
  /** `imgPath` or `imgThumbPath` of a meal. */
  path?: string;
  /** Smaller version, shown until a large image has loaded. Dishes of the meal plan don't need it. */
  thumbPath?: string;
  /** URI of the original photo, shown until the stored image has loaded. */
  preview?: string;
  /** Loads a larger image, for photos as wide as the screen. */
  isLarge?: boolean;
  style?: StyleProp<ImageStyle>;
}

/** Image source of a stored path. Undefined while it loads or if the image is missing. */
export function useMealImage(path?: string, isLarge = false) {
  const dishImage = path ? getDishImageFromPath(path, isLarge) : undefined;
  const uri = usePhotoUri(dishImage ? undefined : path);
  return dishImage ?? (uri ? { uri } : undefined);
}

/** Image of a stored meal, with a placeholder if it is missing. */
export function MealPhoto({ path, thumbPath = path, preview, isLarge, style }: MealPhotoProps) {
  const image = useMealImage(path, isLarge);
  const thumbnail = useMealImage(isLarge ? thumbPath : undefined);
  const placeholder = preview ? { uri: preview } : (thumbnail ?? Images.meal.apple);
  return (
    <Image
      accessibilityLabel=""
      source={image ?? placeholder}
      placeholder={placeholder}
      placeholderContentFit="cover"
      contentFit="cover"
      recyclingKey={preview ?? path}
      style={style}
    />
  );
}
