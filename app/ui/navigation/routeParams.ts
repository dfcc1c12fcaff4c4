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
  /** Logs a favourite again. */
  result = 'result',
}

export enum MealEditScreenMode {
  meal = 'meal',
  ingredient = 'ingredient',
  /** Adds an ingredient. */
  add = 'add',
}

export enum PlanPreviewSource {
  logging = 'logging',
  mealPlan = 'mealPlan',
}

export interface MealInputEntryParams {
  /** Day key of the diary. Defaults to today. */
  selectedDate?: string;
  mode?: MealInputEntryMode;
  describeMode?: MealInputDescribeMode;
  /** Previous description of the meal. */
  description?: string;
  /** Persisted values of the manual entry form. */
  form?: unknown;
  /** Barcode that wasn't found. */
  failedBarcode?: string;
}

/** Input of a food recognition. */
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
      /** Day for which the favourites were opened. `date` is that of the meal. */
      selectedDate?: string;
      openEditorImmediately?: boolean;
    };

/** After a restart, also has the restored state of the meal and the ID of its draft. */
export type MealScreenParams = MealRouteParams & { resumed?: MealState; keptAs?: string };

/** Unsaved changes to a weight entry. `photo` is null if it was removed. */
export interface WeightDraft {
  day?: string;
  kilograms?: number;
  photo?: string | null;
}

export interface FixResultParams {
  photoUri?: string;
  /** Name of the recognized meal. */
  title?: string;
  /** Comment that was entered before. */
  comment?: string;
  onType?: (comment: string) => void;
  onSubmit: (comment: string) => void;
}

export interface MealEditParams {
  /** ID of the meal session that is being edited. */
  visit: string;
  mode: MealEditScreenMode;
  ingredientIndex?: number;
}

export interface MealPlanPreviewParams {
  date: string;
  slot: MealSlot;
  /** With `logging`, the dish can be edited and logged, otherwise only swapped. */
  source: PlanPreviewSource;
  analyticsSource: AnalyticsMealPlanSource;
}

export interface ShareRouteParams {
  openedFrom: string;
  type: 'scannedFood' | 'streak' | 'silverStreak' | 'goldStreak';
  mealData?: MealRecord | EditableMeal;
  trigger: 'button' | 'screenshot';
  /** Length of the streak. */
  days?: number;
}

type OptionalDay = { selectedDate?: string } | undefined;

interface ParamsByScreen {
  /** Opens a single page of the onboarding, for development. */
  [NavigatorScreens.Onboarding]: { page?: string } | undefined;
  /** `initialData` contains the answers that the user gave on the website. */
  [NavigatorScreens.OnboardingMini]: { initialData?: unknown } | undefined;
  [NavigatorScreens.Login]: { source?: 'settings' } | undefined;
  [NavigatorScreens.EnterOTP]: {
    email: string;
    source?: 'settings';
    /** Seconds until a new code can be requested. */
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
        /** Opens the sheet for adding a drink. */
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
  /** `isHardUpdate` is `true` or `false` as text, since it comes from a link. */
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

/** Params of all routes. Every screen can be opened by name from anywhere. */
export type RouteParams = AppParams &
  TabParams & {
    [NavigationStack.App]: NavigatorScreenParams<AppParams> | undefined;
    [NavigationStack.Onboarding]: NavigatorScreenParams<ScreenParams> | undefined;
  };

export type ScreenProps<Name extends keyof RouteParams> = NativeStackScreenProps<RouteParams, Name>;

declare global {
  // React Navigation reads the default param list from this namespace.

  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RouteParams {}
  }
}
