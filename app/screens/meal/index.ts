export { Meal } from './Meal';
export { MealPlanPreview } from './planned/MealPlanPreview';
