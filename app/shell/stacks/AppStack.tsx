import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType } from 'react';
import { testHooks } from '@/platform/testHooks';
import { Streak, StreakCompleted, StreakInfo, StreaksDescription } from '@/app/screens/streak';
import { SaferGoalDialog } from '@/app/ui/alerts/SaferGoalDialog';
import { PBScreens } from '@/app/ui/developer/screens';
import { lazyScreen } from '@/app/ui/navigation/lazyScreen';
import { type RouteParams, type ScreenName } from '@/app/ui/navigation/routeParams';
import { HOME_TABBAR, NavigatorScreens } from '@/app/ui/navigation/routes';
import { TabBarNavigator } from '../tabs/TabBarNavigator';
import { lazyAppScreen } from './lazyAppScreen';
import { baseScreenOptions, presentations, screenLayout } from './presentations';
import { getMealScreenOptions } from './getMealScreenOptions';

const Stack = createNativeStackNavigator<RouteParams>();

/** Routes of other stacks and development builds, and those without a screen. */
type OtherRoute =
  | ('Main' | 'Fasting' | 'Weight' | 'Wellness' | 'FastingOnboarding' | 'UpdateRequest')
  | ('Onboarding' | 'OnboardingLanguage' | 'SocialPromise' | 'DevMenu' | 'DevGallery');

type AppRoute = (typeof NavigatorScreens)[Exclude<keyof typeof NavigatorScreens, OtherRoute>];

type AppScreen = [
  component: ComponentType<never>,
  options?: NativeStackNavigationOptions | typeof getMealScreenOptions,
];

const { sheet, shortSheet, tallSheet, fullScreen, fixed, fade } = presentations;

/** Screens that open above the tabs. */
const SCREENS: Record<AppRoute, AppScreen> = {
  [NavigatorScreens.WellnessSync]: [lazyAppScreen('WellnessSync')],
  [NavigatorScreens.CalorieGoal]: [lazyAppScreen('CalorieGoal')],
  [NavigatorScreens.DietType]: [lazyAppScreen('DietTypeScreen')],
  [NavigatorScreens.EatingStyle]: [lazyAppScreen('EatingStyleScreen')],
  [NavigatorScreens.Allergies]: [lazyAppScreen('AllergiesScreen')],
  [NavigatorScreens.NutritionGoals]: [lazyAppScreen('NutritionGoalsScreen')],
  [NavigatorScreens.MealInputEntry]: [lazyAppScreen('MealInputEntry'), fullScreen],
  [NavigatorScreens.WeightCam]: [lazyAppScreen('WeightCam'), fullScreen],
  [NavigatorScreens.FixResult]: [lazyAppScreen('FixResult'), shortSheet],
  [NavigatorScreens.Share]: [lazyAppScreen('ShareScreen'), sheet],
  [NavigatorScreens.LogWeight]: [lazyAppScreen('LogWeight'), tallSheet],
  [NavigatorScreens.FastingModes]: [lazyAppScreen('FastingModes')],
  [NavigatorScreens.FastingResult]: [lazyAppScreen('FastingResult')],
  [NavigatorScreens.TargetWeight]: [lazyAppScreen('TargetWeight')],
  [NavigatorScreens.Characters]: [lazyAppScreen('Characters'), fade],
  [NavigatorScreens.Statistics]: [lazyAppScreen('Statistics')],
  [NavigatorScreens.Settings]: [lazyAppScreen('Settings')],
  [NavigatorScreens.DevStore]: [PBScreens.DevStore],
  [NavigatorScreens.DevNotifications]: [PBScreens.DevNotifications],
  [NavigatorScreens.DevRemoteConfig]: [PBScreens.DevRemoteConfig],
  [NavigatorScreens.DevExperiments]: [PBScreens.DevExperiments],
  [NavigatorScreens.DevStoreVersion]: [PBScreens.DevStoreVersion],
  [NavigatorScreens.ActivityHistory]: [lazyAppScreen('ActivityHistory'), sheet],
  [NavigatorScreens.AddActivity]: [lazyAppScreen('AddActivity'), sheet],
  [NavigatorScreens.StoriesInner]: [lazyAppScreen('StoriesInner'), presentations.swipeDown],
  [NavigatorScreens.WaterLog]: [lazyAppScreen('WaterLog'), sheet],
  [NavigatorScreens.YogaPlayer]: [lazyAppScreen('YogaPlayer'), presentations.anyOrientation],
  [NavigatorScreens.YogaCourseInner]: [lazyAppScreen('YogaCourseInner')],
  [NavigatorScreens.YogaCourses]: [lazyAppScreen('YogaCourses')],
  [NavigatorScreens.InterfaceLanguage]: [lazyAppScreen('InterfaceLanguage')],
  [NavigatorScreens.Streak]: [Streak, { ...fixed, ...fade }],
  [NavigatorScreens.StreakCompleted]: [StreakCompleted, fixed],
  [NavigatorScreens.StreakInfo]: [StreakInfo, fixed],
  [NavigatorScreens.StreaksDescription]: [StreaksDescription, sheet],
  [NavigatorScreens.Meal]: [lazyAppScreen('Meal'), getMealScreenOptions],
  [NavigatorScreens.MealPlanPreview]: [lazyAppScreen('MealPlanPreview')],
  [NavigatorScreens.MealEdit]: [lazyAppScreen('MealEdit'), sheet],
  [NavigatorScreens.Login]: [lazyAppScreen('Login')],
  [NavigatorScreens.EnterOTP]: [lazyAppScreen('EnterOTP')],
  [NavigatorScreens.OnboardingMini]: [lazyAppScreen('OnboardingMini'), fixed],
  [NavigatorScreens.Profile]: [lazyAppScreen('Profile')],
  [NavigatorScreens.MealPlan]: [lazyAppScreen('MealPlan')],
};

const Gallery =
  testHooks && lazyScreen(async () => (await import('@/app/ui/gallery/Gallery')).Gallery);

export function AppStack() {
  return (
    <>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={{ ...baseScreenOptions, headerShown: false, orientation: 'portrait' }}
      >
        <Stack.Screen name={HOME_TABBAR} component={TabBarNavigator} />
        {Gallery && <Stack.Screen name={NavigatorScreens.DevGallery} component={Gallery} />}
        {Object.entries(SCREENS).map(([name, [component, options]]) => (
          <Stack.Screen
            key={name}
            name={name as ScreenName}
            // Each screen accepts the params of its own route, which this table can't express.
            component={component as ComponentType<object>}
            options={options}
          />
        ))}
      </Stack.Navigator>
      <SaferGoalDialog />
    </>
  );
}
