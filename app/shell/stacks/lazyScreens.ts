// All screens that aren't there as the app opens. In a browser they are one file: several would share
// modules, which every start then loads. What a feature's `index.ts` offers to others comes with the
// start, so screens that stand beside such things are named by their own files.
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
