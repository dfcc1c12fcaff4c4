import { type ImageSourcePropType } from 'react-native';
import { LargeDishImages, MealPlanDishImages } from '@/app/assets/dishes';

type Images = Record<string, ImageSourcePropType | undefined>;

const images: Images = MealPlanDishImages;
const largeImages: Images = LargeDishImages;

const PATH_PREFIX = 'dish:';

/** Large pictures are for places as wide as the screen. */
export const dishImageOf = (dishId: string, isLarge = false) =>
  (isLarge ? largeImages : images)[dishId];

/** The name under which a meal keeps its dish's picture: the file's own address can change. */
export const dishImagePath = (dishId: string) => PATH_PREFIX + dishId;

/** The picture that a meal's `imgPath` names, if it is a dish's. */
export const dishImageAt = (imgPath: string, isLarge = false) =>
  imgPath.startsWith(PATH_PREFIX)
    ? dishImageOf(imgPath.slice(PATH_PREFIX.length), isLarge)
    : undefined;
