import { type ImageSourcePropType } from 'react-native';
import { MealPlanDishImages } from '@/app/assets/dishes';

const images: Record<string, ImageSourcePropType | undefined> = MealPlanDishImages;

const PATH_PREFIX = 'dish:';

export const dishImageOf = (dishId: string) => images[dishId];

/** The name under which a meal keeps its dish's picture: the file's own address can change. */
export const dishImagePath = (dishId: string) => PATH_PREFIX + dishId;

/** The picture that a meal's `imgPath` names, if it is a dish's. */
export const dishImageAt = (imgPath: string) =>
  imgPath.startsWith(PATH_PREFIX) ? dishImageOf(imgPath.slice(PATH_PREFIX.length)) : undefined;
