import { Image, type ImageStyle } from 'expo-image';
import { type StyleProp } from 'react-native';
import { Pictures } from '@/app/assets/pictures';
import { dishImageAt } from '@/app/state/mealPlan/dishImages';
import { usePhotoSource } from '@/platform/photos/photoSource';

interface MealPhotoProps {
  /** A meal's `imgPath` or `imgThumbPath`. */
  path?: string;
  style?: StyleProp<ImageStyle>;
}

/** The picture of a stored meal; an apple stands in for one that is missing. */
export function MealPhoto({ path, style }: MealPhotoProps) {
  const dishImage = path ? dishImageAt(path) : undefined;
  const uri = usePhotoSource(dishImage ? undefined : path);
  return (
    <Image
      accessibilityLabel=""
      source={dishImage ?? (uri ? { uri } : Pictures.meal.apple)}
      placeholder={Pictures.meal.apple}
      placeholderContentFit="cover"
      contentFit="cover"
      recyclingKey={path}
      style={style}
    />
  );
}
