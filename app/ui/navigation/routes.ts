export const NavigatorScreens = {
  Main: 'trivelon.main',
  Onboarding: 'trivelon.onboarding',
  OnboardingMini: 'trivelon.onboarding.mini',
  Login: 'trivelon.login',
  EnterOTP: 'trivelon.enterOTP',
  Settings: 'trivelon.settings',
  MealInputEntry: 'trivelon.mealInputEntry',
  WeightCam: 'trivelon.cams.weight',
  FixResult: 'trivelon.fixResult',
  CalorieGoal: 'trivelon.settings.goal',
  DietType: 'trivelon.settings.dietType',
  EatingStyle: 'trivelon.settings.eatingStyle',
  Allergies: 'trivelon.settings.allergies',
  NutritionGoals: 'trivelon.settings.nutritionGoals',
  Share: 'trivelon.share',
  Statistics: 'trivelon.statistics',
  Weight: 'trivelon.weight',
  LogWeight: 'trivelon.logWeight',
  TargetWeight: 'trivelon.targetWeight',
  Fasting: 'trivelon.fasting',
  FastingModes: 'trivelon.fasting.modes',
  FastingResult: 'trivelon.fasting.result',
  FastingOnboarding: 'trivelon.fasting.onboarding',
  Characters: 'trivelon.characters',
  Wellness: 'trivelon.wellness',
  WellnessSync: 'trivelon.wellness.sync',
  ActivityHistory: 'trivelon.activityHistory',
  AddActivity: 'trivelon.addActivity',
  StoriesInner: 'trivelon.wellness.storiesInner',
  WaterLog: 'trivelon.wellness.waterLog',
  YogaPlayer: 'trivelon.yoga.player',
  YogaCourseInner: 'trivelon.yoga.course.inner',
  YogaCourses: 'trivelon.yoga.courses',
  InterfaceLanguage: 'trivelon.interfaceLanguage',
  OnboardingLanguage: 'trivelon.onboarding.interfaceLanguage',
  StreaksDescription: 'trivelon.streaksDescription',
  SocialPromise: 'trivelon.onboarding.socialPromise',
  Streak: 'trivelon.main.streak',
  StreakInfo: 'trivelon.StreakInfo',
  StreakCompleted: 'trivelon.StreakCompleted',
  Meal: 'trivelon.meal',
  MealPlanPreview: 'trivelon.mealPlanPreview',
  MealEdit: 'trivelon.mealEdit',
  UpdateRequest: 'trivelon.updateRequest',
  DevMenu: 'trivelon.devMenu',
  Profile: 'trivelon.profile',
  MealPlan: 'trivelon.mealPlan',
  DevNotifications: 'dev.notifications',
  DevStore: 'dev.store',
  DevRemoteConfig: 'dev.remoteconfig',
  DevExperiments: 'dev.experiments',
  DevStoreVersion: 'dev.storeversion',
  /** Available in testing builds only. */
  DevGallery: 'dev.gallery',
} as const;

/** Names of nested navigators. */
export const NavigationStack = {
  Onboarding: 'ONBOARDING_STACK',
  App: 'APP_STACK',
  Home: 'HOME_STACK',
  Fasting: 'FASTING_STACK',
  Weight: 'WEIGHT_STACK',
  Wellness: 'WELLNESS_STACK',
} as const;

export const HOME_TABBAR = 'tabbar.home';

/** Space that scrolling screens reserve for the tab bar, without the safe area. */
export const TABBAR_HEIGHT = 50;

/** Fraction of the screen's height that a form sheet covers on Android. */
export const ANDROID_SHEET_DETENT = 0.92;
