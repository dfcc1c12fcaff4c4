export { FixResult } from './FixResult/FixResult';
export { MealInputEntry } from './MealInputEntry';
export { takeKeptDescription } from './Describe/useKeptDescription';
