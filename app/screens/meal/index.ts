export { MealHeading } from './header/Header';
export { MealGround } from './header/HeaderBackground';
export { getKeptMeals } from './keptMeals';
