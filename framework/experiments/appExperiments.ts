/*
 * Declares the app's experiments as data: an id, the group names and, for most of them, a
 * condition that limits them to a first cold start. Two small builders add the shared settings,
 * and each enum of groups doubles as the `groups` object, as a string enum is a plain object of
 * names at runtime. Nothing is assigned here; the condition is a function that reads the store
 * only when an assignment is tried.
 */
import { PBRedux } from '@/framework/redux/PBRedux';
import { store } from '@/framework/shared';
import { type ExperimentConfig } from './types';

/** Analytics and remote config use these values, so they can't change, including the spelling “Skan”. */
export enum ExperimentId {
  personalization1377 = '[120] Goal & Diet Personalization',
  weeklyWeightPushes1310 = '[269] Weekly Weight Pushes',
  onbEatOut1353 = '[279] Onboarding Eat Out',
  onbRemoval1367 = '[290] Onboarding Removal',
  pushesEasyTracking1371 = '[286] Pushes Easy Tracking',
  pushesWeightLoss1372 = '[287] Pushes Weight Loss',
  pushesInsights1373 = '[288] Pushes Insights',
  onbAlcohol1363 = '[291] Onboarding Alcohol',
  onboardingAISkan1402 = '[280] Onboarding AI Skan',
  mealPlan1416 = '[41] Meal Plan',
  onboardingAnswersPosition1414 = '[309] Onboarding Answers Position',
  onboardingShortVersion1410 = '[300] Onboarding Short Version',
}

/**
 * Group names are saved with the membership and matched against remote values, so renaming a group
 * would leave earlier members under the old name. The keys `control` and `test` aren't stored.
 */
export enum Personalization1377ExperimentGroups {
  control = 'Control',
  test = 'Test1_Goal_Diet_Personalization',
}
/**
 * This experiment has no first-start condition, so existing users can join as well.
 */
export enum WeeklyWeightPushes1310ExperimentGroups {
  control = 'Control',
  test = 'Test1_Weekly_Weight_Pushes',
}
export enum OnbEatOut1353ExperimentGroups {
  control = 'Control',
  test = 'Test1_Onboarding_Eat_Out',
}
export enum OnbRemoval1367ExperimentGroups {
  control = 'Control',
  test = 'Test1_Onboarding_Removal',
}
export enum PushesEasyTracking1371ExperimentGroups {
  control = 'Control',
  test = 'Test1_Easy_Tracking',
}
export enum PushesWeightLoss1372ExperimentGroups {
  control = 'Control',
  test = 'Test1_Pushes_Weight_Loss',
}
export enum PushesInsights1373ExperimentGroups {
  control = 'Control',
  test = 'Test1_Pushes_Insights',
}
export enum OnbAlcohol1363ExperimentGroups {
  control = 'Control',
  test = 'Test1_Onboarding_Alcohol',
}
export enum OnboardingAISkan1402ExperimentGroups {
  control = 'Control',
  test = 'Test1_Onboarding_AI_Skan',
}
/**
 * Remote config starts this one only by naming a group, such as 'Control'. With 'true' it waits
 * for a start by the app.
 */
export enum MealPlan1416ExperimentGroups {
  control = 'Control',
  test = 'Test1_Meal_Plan',
}
export enum OnboardingAnswersPosition1414ExperimentGroups {
  control = 'Control',
  test = 'Test1_Onboarding_Answers_Position',
}
/**
 * Remote config must spell the whole name to force a group. 'Test1_Onboarding_Short_Version'
 * matches none, so it merely enables the experiment and the group is picked at random.
 */
export enum OnboardingShortVersion1410ExperimentGroups {
  control = 'Control',
  test = 'Test1_Onboarding_Short',
}

const isFirstColdStart = () => PBRedux.Selectors.Feedback.isFirstColdStart(store.getState());

/**
 * Takes names without weights, so a random pick gives each of two groups 50%.
 */
const remote = (id: ExperimentId, groups: Record<string, string>): ExperimentConfig => ({
  id,
  groups,
  isRemote: true,
});

/**
 * The condition is checked on joining. Members keep their group on later starts, and a group
 * forced by remote config skips the check.
 */
const remoteForNewUsers = (id: ExperimentId, groups: Record<string, string>) => ({
  ...remote(id, groups),
  userMeetsConditions: isFirstColdStart,
});

/** Started manually by the home screen. */
export const MEAL_PLAN_1416_EXPERIMENT_CONFIG: ExperimentConfig = {
  ...remoteForNewUsers(ExperimentId.mealPlan1416, MealPlan1416ExperimentGroups),
  manualStart: true,
};

/** All experiments of the app. Remote config determines which of them run. */
export const appExperiments: readonly ExperimentConfig[] = [
  remoteForNewUsers(ExperimentId.personalization1377, Personalization1377ExperimentGroups),
  remote(ExperimentId.weeklyWeightPushes1310, WeeklyWeightPushes1310ExperimentGroups),
  remoteForNewUsers(ExperimentId.onbEatOut1353, OnbEatOut1353ExperimentGroups),
  remoteForNewUsers(ExperimentId.onbRemoval1367, OnbRemoval1367ExperimentGroups),
  remoteForNewUsers(ExperimentId.pushesEasyTracking1371, PushesEasyTracking1371ExperimentGroups),
  remoteForNewUsers(ExperimentId.pushesWeightLoss1372, PushesWeightLoss1372ExperimentGroups),
  remoteForNewUsers(ExperimentId.pushesInsights1373, PushesInsights1373ExperimentGroups),
  remoteForNewUsers(ExperimentId.onbAlcohol1363, OnbAlcohol1363ExperimentGroups),
  remoteForNewUsers(ExperimentId.onboardingAISkan1402, OnboardingAISkan1402ExperimentGroups),
  MEAL_PLAN_1416_EXPERIMENT_CONFIG,
  remoteForNewUsers(
    ExperimentId.onboardingAnswersPosition1414,
    OnboardingAnswersPosition1414ExperimentGroups,
  ),
  remoteForNewUsers(
    ExperimentId.onboardingShortVersion1410,
    OnboardingShortVersion1410ExperimentGroups,
  ),
];
