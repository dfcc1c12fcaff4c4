export { MealHeading } from './header/Header';
export { MealPhotoPlaceholder } from './header/HeaderBackground';
export { getMealDrafts } from './mealDrafts';
