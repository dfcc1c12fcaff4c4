export { MealHeading } from './header/Header';
export { MealGround } from './header/HeaderBackground';
export { Meal } from './Meal';
export { MealPlanPreview } from './planned/MealPlanPreview';
