export { MealInputEntry } from './MealInputEntry';
