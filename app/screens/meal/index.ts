export { MealHeading } from './header/Header';
export { MealGround } from './header/HeaderBackground';
export { takeKeptMeals } from './keptMeals';
export { Meal } from './Meal';
export { MealPlanPreview } from './planned/MealPlanPreview';
