import { type NavigatorScreenParams } from '@react-navigation/native';
import { type NativeStackScreenProps } from '@react-navigation/native-stack';
import { type AnalyticsMealPlanSource } from '@/framework/events/actions';
import { type MealSlot } from '@/app/state/mealPlan/types';
import { type MealState } from '@/app/state/meals/mealState';
import { type EditableMeal, type MealRecord } from '@/app/state/meals/types';
import { type ThemeName } from '@/app/state/userProperties/enums';
import { type HOME_TABBAR, type NavigationStack, type NavigatorScreens } from './routes';

export enum MealInputEntryMode {
  manual = 'manual',
  describe = 'describe',
  cameraScanner = 'cameraScanner',
  barcodeScanner = 'barcodeScanner',
  favorites = 'favorites',
}

export enum MealInputDescribeMode {
  text = 'text',
  voice = 'voice',
}

export enum MealScreenMode {
  analyze = 'analyze',
  manual = 'manual',
  edit = 'edit',
  result = 'result',
}

export enum MealEditScreenMode {
  meal = 'meal',
  ingredient = 'ingredient',
  add = 'add',
}

export enum PlanPreviewSource {
  logging = 'logging',
  mealPlan = 'mealPlan',
}

export interface MealInputEntryParams {
  /** The diary day that the meal is for; without it today. */
  selectedDate?: string;
  mode?: MealInputEntryMode;
  describeMode?: MealInputDescribeMode;
  /** What the person has said of the meal before. */
  description?: string;
  /** What has been typed into the form for known figures. */
  form?: unknown;
  /** The barcode that has just failed. */
  failedBarcode?: string;
}

/** What an analysis starts from: exactly one of these. */
export type MealCapture =
  | { photoUri: string }
  | { barcode: { type: string; value: string } }
  | { userDescription: string }
  | { speechUserDescription: string };

export type MealRouteParams =
  | ({ mode: MealScreenMode.analyze; selectedDate?: string } & MealCapture)
  | { mode: MealScreenMode.manual; meal: EditableMeal }
  | {
      mode: MealScreenMode.result;
      meal: EditableMeal;
      fromFavoriteMealInputEntry: boolean;
      selectedDate?: string;
    }
  | {
      mode: MealScreenMode.edit;
      mealId: string;
      date: string;
      fromFavoriteMealInputEntry?: boolean;
      selectedDate?: string;
      openEditorImmediately?: boolean;
    };

/** With what had become of the meal, and what it was kept as, where its screen comes back after a start. */
export type MealScreenParams = MealRouteParams & { resumed?: MealState; keptAs?: string };

/** What somebody has changed of a weighing; a photo that was taken away is null. */
export interface WeightDraft {
  day?: string;
  kilograms?: number;
  photo?: string | null;
}

export interface FixResultParams {
  photoUri?: string;
  title?: string;
  /** What was typed before. */
  comment?: string;
  onType?: (comment: string) => void;
  onSubmit: (comment: string) => void;
}

export interface MealEditParams {
  /** The visit to the meal that is edited. */
  visit: string;
  mode: MealEditScreenMode;
  ingredientIndex?: number;
}

export interface MealPlanPreviewParams {
  date: string;
  slot: MealSlot;
  source: PlanPreviewSource;
  analyticsSource: AnalyticsMealPlanSource;
}

export interface ShareRouteParams {
  openedFrom: string;
  type: 'scannedFood' | 'streak' | 'silverStreak' | 'goldStreak';
  mealData?: MealRecord | EditableMeal;
  trigger: 'button' | 'screenshot';
  days?: number;
}

type OptionalDay = { selectedDate?: string } | undefined;

interface ParamsByScreen {
  /** A page of the questionnaire, for whoever looks at them one by one. */
  [NavigatorScreens.Onboarding]: { page?: string } | undefined;
  [NavigatorScreens.OnboardingMini]: { initialData?: unknown } | undefined;
  [NavigatorScreens.Login]: { source?: 'settings' } | undefined;
  [NavigatorScreens.EnterOTP]: {
    email: string;
    source?: 'settings';
    /** Seconds until a new code may be sent, where the last one was sent a while ago. */
    resendIn?: number;
  };
  [NavigatorScreens.MealInputEntry]: MealInputEntryParams | undefined;
  [NavigatorScreens.WeightCam]: { setAppliedPhotoPath: (path: string) => void };
  [NavigatorScreens.FixResult]: FixResultParams;
  [NavigatorScreens.Share]: ShareRouteParams;
  [NavigatorScreens.Statistics]: { openedFrom: string } | undefined;
  [NavigatorScreens.LogWeight]: { weightId?: string; resumed?: WeightDraft } | undefined;
  [NavigatorScreens.TargetWeight]: { openedFrom: string } | undefined;
  [NavigatorScreens.FastingResult]: { fastingHistoryId: string };
  [NavigatorScreens.FastingOnboarding]: { onCompleteOnboarding: () => void };
  [NavigatorScreens.WellnessSync]: { openWellnessTab: () => void };
  [NavigatorScreens.ActivityHistory]: OptionalDay;
  [NavigatorScreens.AddActivity]: OptionalDay;
  [NavigatorScreens.WaterLog]:
    | {
        selectedDate?: string;
        /** Opens with the sheet that adds a drink over it. */
        isAdding?: boolean;
      }
    | undefined;
  [NavigatorScreens.StoriesInner]: { storyId: string };
  [NavigatorScreens.YogaPlayer]: { key: string };
  [NavigatorScreens.YogaCourseInner]: { key: string };
  [NavigatorScreens.Streak]: { from: 'button' | 'log' } | undefined;
  [NavigatorScreens.Meal]: MealScreenParams;
  [NavigatorScreens.MealPlanPreview]: MealPlanPreviewParams;
  [NavigatorScreens.MealEdit]: MealEditParams;
  [NavigatorScreens.UpdateRequest]: { isHardUpdate?: string } | undefined;
  [NavigatorScreens.MealPlan]: { trigger?: string } | undefined;
  [NavigatorScreens.DevGallery]: { page: string; theme?: ThemeName | 'dev' };
}

export type ScreenName = (typeof NavigatorScreens)[keyof typeof NavigatorScreens];

type ScreenParams = {
  [Name in ScreenName]: Name extends keyof ParamsByScreen ? ParamsByScreen[Name] : undefined;
};

type TabParams = {
  [NavigationStack.Home]: NavigatorScreenParams<ScreenParams> | undefined;
  [NavigationStack.Fasting]: NavigatorScreenParams<ScreenParams> | undefined;
  [NavigationStack.Weight]: NavigatorScreenParams<ScreenParams> | undefined;
  [NavigationStack.Wellness]: NavigatorScreenParams<ScreenParams> | undefined;
};

type AppParams = ScreenParams & {
  [HOME_TABBAR]: NavigatorScreenParams<TabParams> | undefined;
};

/** Every route of the app with its params. A screen is reached by its name from anywhere. */
export type RouteParams = AppParams &
  TabParams & {
    [NavigationStack.App]: NavigatorScreenParams<AppParams> | undefined;
    [NavigationStack.Onboarding]: NavigatorScreenParams<ScreenParams> | undefined;
  };

/** The props of the screen that is shown under `Name`. */
export type ScreenProps<Name extends keyof RouteParams> = NativeStackScreenProps<RouteParams, Name>;

declare global {
  // The navigation library takes the app's routes from this namespace.

  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RouteParams {}
  }
}
