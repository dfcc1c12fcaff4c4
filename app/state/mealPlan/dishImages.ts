import { type ImageSourcePropType } from 'react-native';
import { LargeDishImages, MealPlanDishImages } from '@/app/assets/dishes';

type Images = Record<string, ImageSourcePropType | undefined>;

const images: Images = MealPlanDishImages;
const largeImages: Images = LargeDishImages;

const PATH_PREFIX = 'dish:';

/** Pass `isLarge` for images as wide as the screen. */
export const getDishImage = (dishId: string, isLarge = false) =>
  (isLarge ? largeImages : images)[dishId];

/** Stored in meals instead of the image's URI, which can change. */
export const getDishImagePath = (dishId: string) => PATH_PREFIX + dishId;

export const getDishImageFromPath = (imgPath: string, isLarge = false) =>
  imgPath.startsWith(PATH_PREFIX)
    ? getDishImage(imgPath.slice(PATH_PREFIX.length), isLarge)
    : undefined;
