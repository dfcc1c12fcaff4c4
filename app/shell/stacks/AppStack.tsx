import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType } from 'react';
import { testHooks } from '@/platform/testHooks';
import { FastingModes, FastingResult } from '@/app/screens/fasting';
import { Meal, MealPlanPreview } from '@/app/screens/meal';
import { MealEdit } from '@/app/screens/meal-edit';
import { FixResult, MealInputEntry } from '@/app/screens/meal-input';
import { OnboardingMini } from '@/app/screens/onboarding';
import {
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
import { MealPlan } from '@/app/screens/meal-plan';
import { Statistics } from '@/app/screens/statistics';
import { ShareScreen } from '@/app/screens/share';
import { Streak, StreakCompleted, StreakInfo, StreaksDescription } from '@/app/screens/streak';
import { LogWeight, WeightCam } from '@/app/screens/weight';
import {
  ActivityHistory,
  AddActivity,
  WellnessSync,
  StoriesInner,
  WaterLog,
} from '@/app/screens/wellness';
import { YogaCourseInner, YogaCourses, YogaPlayer } from '@/app/screens/yoga';
import { PBScreens } from '@/app/ui/developer/screens';
import { lazyScreen } from '@/app/ui/navigation/lazyScreen';
import { type RouteParams, type ScreenName } from '@/app/ui/navigation/routeParams';
import { HOME_TABBAR, NavigatorScreens } from '@/app/ui/navigation/routes';
import { TabBarNavigator } from '../tabs/TabBarNavigator';
import { arriving, presentations, screenLayout } from './presentations';
import { showMeal } from './showMeal';

const Stack = createNativeStackNavigator<RouteParams>();

type AppScreen = [
  name: ScreenName,
  component: ComponentType<never>,
  options?: NativeStackNavigationOptions | typeof showMeal,
];

const { sheet, shortSheet, tallSheet, fullScreen, fixed, fade } = presentations;

/** What opens above the tabs. */
const SCREENS: AppScreen[] = [
  [NavigatorScreens.WellnessSync, WellnessSync],
  [NavigatorScreens.CalorieGoal, CalorieGoal],
  [NavigatorScreens.DietType, DietTypeScreen],
  [NavigatorScreens.EatingStyle, EatingStyleScreen],
  [NavigatorScreens.Allergies, AllergiesScreen],
  [NavigatorScreens.NutritionGoals, NutritionGoalsScreen],
  [NavigatorScreens.MealInputEntry, MealInputEntry, fullScreen],
  [NavigatorScreens.WeightCam, WeightCam, fullScreen],
  [NavigatorScreens.FixResult, FixResult, shortSheet],
  [NavigatorScreens.Share, ShareScreen, sheet],
  [NavigatorScreens.LogWeight, LogWeight, tallSheet],
  [NavigatorScreens.FastingModes, FastingModes],
  [NavigatorScreens.FastingResult, FastingResult],
  [NavigatorScreens.TargetWeight, TargetWeight],
  [NavigatorScreens.Characters, Characters, fade],
  [NavigatorScreens.Statistics, Statistics],
  [NavigatorScreens.Settings, Settings],
  [NavigatorScreens.DevStore, PBScreens.DevStore],
  [NavigatorScreens.DevNotifications, PBScreens.DevNotifications],
  [NavigatorScreens.DevRemoteConfig, PBScreens.DevRemoteConfig],
  [NavigatorScreens.DevExperiments, PBScreens.DevExperiments],
  [NavigatorScreens.DevStoreVersion, PBScreens.DevStoreVersion],
  [NavigatorScreens.ActivityHistory, ActivityHistory, sheet],
  [NavigatorScreens.AddActivity, AddActivity, sheet],
  [NavigatorScreens.StoriesInner, StoriesInner, presentations.swipeDown],
  [NavigatorScreens.WaterLog, WaterLog, sheet],
  [NavigatorScreens.YogaPlayer, YogaPlayer, presentations.anyOrientation],
  [NavigatorScreens.YogaCourseInner, YogaCourseInner],
  [NavigatorScreens.YogaCourses, YogaCourses],
  [NavigatorScreens.InterfaceLanguage, InterfaceLanguage],
  [NavigatorScreens.Streak, Streak, { ...fixed, ...fade }],
  [NavigatorScreens.StreakCompleted, StreakCompleted, fixed],
  [NavigatorScreens.StreakInfo, StreakInfo, fixed],
  [NavigatorScreens.StreaksDescription, StreaksDescription, sheet],
  [NavigatorScreens.Meal, Meal, showMeal],
  [NavigatorScreens.MealPlanPreview, MealPlanPreview],
  [NavigatorScreens.MealEdit, MealEdit, sheet],
  [NavigatorScreens.Login, Login],
  [NavigatorScreens.EnterOTP, EnterOTP],
  [NavigatorScreens.OnboardingMini, OnboardingMini, fixed],
  [NavigatorScreens.Profile, Profile],
  [NavigatorScreens.MealPlan, MealPlan],
];

if (testHooks) {
  const gallery = lazyScreen(async () => (await import('@/app/ui/gallery/Gallery')).Gallery);
  SCREENS.push([NavigatorScreens.DevGallery, gallery]);
}

export function AppStack() {
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={{ ...arriving, headerShown: false, orientation: 'portrait' }}
    >
      <Stack.Screen name={HOME_TABBAR} component={TabBarNavigator} />
      {SCREENS.map(([name, component, options]) => (
        <Stack.Screen
          key={name}
          name={name}
          // Each screen takes the params of its own route, which this list can't tell apart.
          component={component as ComponentType<object>}
          options={options}
        />
      ))}
    </Stack.Navigator>
  );
}
