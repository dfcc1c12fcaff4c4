import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType } from 'react';
import { testHooks } from '@/platform/testHooks';
import { Streak, StreakCompleted, StreakInfo, StreaksDescription } from '@/app/screens/streak';
import { PBScreens } from '@/app/ui/developer/screens';
import { lazyScreen } from '@/app/ui/navigation/lazyScreen';
import { type RouteParams, type ScreenName } from '@/app/ui/navigation/routeParams';
import { HOME_TABBAR, NavigatorScreens } from '@/app/ui/navigation/routes';
import { TabBarNavigator } from '../tabs/TabBarNavigator';
import { later } from './later';
import { arriving, presentations, screenLayout } from './presentations';
import { showMeal } from './showMeal';

const Stack = createNativeStackNavigator<RouteParams>();

/** On other stacks, in a developer's build, or nowhere yet. */
type Elsewhere =
  | ('Main' | 'Fasting' | 'Weight' | 'Wellness' | 'FastingOnboarding' | 'UpdateRequest')
  | ('Onboarding' | 'OnboardingLanguage' | 'SocialPromise' | 'DevMenu' | 'DevGallery');

type AppRoute = (typeof NavigatorScreens)[Exclude<keyof typeof NavigatorScreens, Elsewhere>];

type AppScreen = [
  component: ComponentType<never>,
  options?: NativeStackNavigationOptions | typeof showMeal,
];

const { sheet, shortSheet, tallSheet, fullScreen, fixed, fade } = presentations;

/** What opens above the tabs. */
const SCREENS: Record<AppRoute, AppScreen> = {
  [NavigatorScreens.WellnessSync]: [later('WellnessSync')],
  [NavigatorScreens.CalorieGoal]: [later('CalorieGoal')],
  [NavigatorScreens.DietType]: [later('DietTypeScreen')],
  [NavigatorScreens.EatingStyle]: [later('EatingStyleScreen')],
  [NavigatorScreens.Allergies]: [later('AllergiesScreen')],
  [NavigatorScreens.NutritionGoals]: [later('NutritionGoalsScreen')],
  [NavigatorScreens.MealInputEntry]: [later('MealInputEntry'), fullScreen],
  [NavigatorScreens.WeightCam]: [later('WeightCam'), fullScreen],
  [NavigatorScreens.FixResult]: [later('FixResult'), shortSheet],
  [NavigatorScreens.Share]: [later('ShareScreen'), sheet],
  [NavigatorScreens.LogWeight]: [later('LogWeight'), tallSheet],
  [NavigatorScreens.FastingModes]: [later('FastingModes')],
  [NavigatorScreens.FastingResult]: [later('FastingResult')],
  [NavigatorScreens.TargetWeight]: [later('TargetWeight')],
  [NavigatorScreens.Characters]: [later('Characters'), fade],
  [NavigatorScreens.Statistics]: [later('Statistics')],
  [NavigatorScreens.Settings]: [later('Settings')],
  [NavigatorScreens.DevStore]: [PBScreens.DevStore],
  [NavigatorScreens.DevNotifications]: [PBScreens.DevNotifications],
  [NavigatorScreens.DevRemoteConfig]: [PBScreens.DevRemoteConfig],
  [NavigatorScreens.DevExperiments]: [PBScreens.DevExperiments],
  [NavigatorScreens.DevStoreVersion]: [PBScreens.DevStoreVersion],
  [NavigatorScreens.ActivityHistory]: [later('ActivityHistory'), sheet],
  [NavigatorScreens.AddActivity]: [later('AddActivity'), sheet],
  [NavigatorScreens.StoriesInner]: [later('StoriesInner'), presentations.swipeDown],
  [NavigatorScreens.WaterLog]: [later('WaterLog'), sheet],
  [NavigatorScreens.YogaPlayer]: [later('YogaPlayer'), presentations.anyOrientation],
  [NavigatorScreens.YogaCourseInner]: [later('YogaCourseInner')],
  [NavigatorScreens.YogaCourses]: [later('YogaCourses')],
  [NavigatorScreens.InterfaceLanguage]: [later('InterfaceLanguage')],
  [NavigatorScreens.Streak]: [Streak, { ...fixed, ...fade }],
  [NavigatorScreens.StreakCompleted]: [StreakCompleted, fixed],
  [NavigatorScreens.StreakInfo]: [StreakInfo, fixed],
  [NavigatorScreens.StreaksDescription]: [StreaksDescription, sheet],
  [NavigatorScreens.Meal]: [later('Meal'), showMeal],
  [NavigatorScreens.MealPlanPreview]: [later('MealPlanPreview')],
  [NavigatorScreens.MealEdit]: [later('MealEdit'), sheet],
  [NavigatorScreens.Login]: [later('Login')],
  [NavigatorScreens.EnterOTP]: [later('EnterOTP')],
  [NavigatorScreens.OnboardingMini]: [later('OnboardingMini'), fixed],
  [NavigatorScreens.Profile]: [later('Profile')],
  [NavigatorScreens.MealPlan]: [later('MealPlan')],
};

const Gallery =
  testHooks && lazyScreen(async () => (await import('@/app/ui/gallery/Gallery')).Gallery);

export function AppStack() {
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={{ ...arriving, headerShown: false, orientation: 'portrait' }}
    >
      <Stack.Screen name={HOME_TABBAR} component={TabBarNavigator} />
      {Gallery && <Stack.Screen name={NavigatorScreens.DevGallery} component={Gallery} />}
      {Object.entries(SCREENS).map(([name, [component, options]]) => (
        <Stack.Screen
          key={name}
          name={name as ScreenName}
          // Each screen takes the params of its own route, which this table can't tell apart.
          component={component as ComponentType<object>}
          options={options}
        />
      ))}
    </Stack.Navigator>
  );
}
