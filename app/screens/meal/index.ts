export { Meal } from './Meal';
