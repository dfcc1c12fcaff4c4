export { FixResult } from './FixResult/FixResult';
export { MealInputEntry } from './MealInputEntry';
