export { MealEdit } from './MealEdit';
