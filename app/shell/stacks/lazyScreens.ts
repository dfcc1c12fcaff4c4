// All screens that aren't needed at startup. Browsers load them as a single chunk, since modules
// that several chunks share would be loaded at startup. If other modules import the `index.ts` of a
// feature, its screens are exported from their own files, because `index.ts` is loaded at startup.
export { Fasting, FastingModes, FastingOnboarding, FastingResult } from '@/app/screens/fasting';
export { Meal } from '@/app/screens/meal/Meal';
export { MealPlanPreview } from '@/app/screens/meal/planned/MealPlanPreview';
export { MealEdit } from '@/app/screens/meal-edit';
export { FixResult } from '@/app/screens/meal-input/FixResult/FixResult';
export { MealInputEntry } from '@/app/screens/meal-input/MealInputEntry';
export { MealPlan } from '@/app/screens/meal-plan/MealPlan';
export { OnboardingMini } from '@/app/screens/onboarding';
export {
  AllergiesScreen,
  CalorieGoal,
  Characters,
  DietTypeScreen,
  EatingStyleScreen,
  EnterOTP,
  InterfaceLanguage,
  Login,
  NutritionGoalsScreen,
  Profile,
  Settings,
  TargetWeight,
} from '@/app/screens/settings';
export { ShareScreen } from '@/app/screens/share';
export { Statistics } from '@/app/screens/statistics';
export { LogWeight, Weight, WeightCam } from '@/app/screens/weight';
export { ActivityHistory } from '@/app/screens/wellness/activity/ActivityHistory';
export { AddActivity } from '@/app/screens/wellness/activity/AddActivity';
export { WellnessSync } from '@/app/screens/wellness/health/WellnessSync';
export { StoriesInner } from '@/app/screens/wellness/stories/StoriesInner';
export { Wellness } from '@/app/screens/wellness/tab/Wellness';
export { WaterLog } from '@/app/screens/wellness/water/WaterLog';
export { YogaCourseInner, YogaCourses, YogaPlayer } from '@/app/screens/yoga';
export { OnboardingStack } from './OnboardingStack';
