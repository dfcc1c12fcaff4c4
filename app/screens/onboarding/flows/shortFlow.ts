import { type TFunction } from 'i18next';
import { isIOS } from '@/platform/os';
import { Images } from '@/app/assets/images';
import { type TextKey } from '@/app/locales/buildTranslations';
import { getBMR, getTDEE } from '@/app/state/formulas/nutritionFormulas';
import { DietType, UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingExerciseFrequency,
  OnboardingGender,
} from '@/app/state/userProperties/onboardingAnswers';
import { createPageMap, type FlowGraph, type FlowPageDefinition } from '@/app/ui/pageEngine';
import { type OnboardingData } from '../answers/OnboardingData';
import { toCalorieGoalInput } from '../answers/toCalorieGoalInput';
import { OnboardingPageGender } from '../pages/short/OnboardingPageGender';
import { OnboardingPageGoal } from '../pages/short/OnboardingPageGoal';
import { OnboardingPageRate } from '../pages/short/OnboardingPageRate';
import { OnboardingPageShortIntro } from '../pages/short/OnboardingPageShortIntro';
import { OnboardingPageShortMagic } from '../pages/short/OnboardingPageShortMagic';
import { OnboardingPageStepGoal } from '../pages/short/OnboardingPageStepGoal';
import { OnboardingTraining } from '../constants/answers';
import { onboardingTrainingEmoji, shortOnboardingActivityLevelEmoji } from '../constants/emoji';
import { ShortOnboardingPageKey } from '../constants/shortPageKeys';
import { afterCheatMeal } from './graph';
import { bodyPages } from './questions/bodyPages';
import { createMealTimesPage, eatingPages } from './questions/eatingPages';
import { getDescriptionKey, page, question } from './question';

type Page = FlowPageDefinition<OnboardingData>;
type PageName = keyof typeof ShortOnboardingPageKey;

const { goals } = Images.onboarding;
const { custom, ...diets } = DietType;

const withProps = (
  content: Page,
  getProps: (t: TFunction, answers: OnboardingData) => object,
): Page => ({
  ...content,
  getComponentProps: (answers, t) => ({
    ...content.getComponentProps?.(answers, t),
    ...getProps(t, answers),
  }),
});

const withTitleOnly = (content: Page, titleKey: TextKey) =>
  withProps(content, t => ({ title: t(titleKey), description: undefined }));

/** Adds a button to continue, instead of continuing when an answer is selected. */
const withContinueButton = (content: Page): Page => ({
  ...withProps(content, () => ({ requiresContinue: true, canAlignBottom: true })),
  bottomButton: {
    getIsButtonDisabled: answers => !content.dataKey || answers[content.dataKey] === undefined,
  },
});

const GOALS = [
  ['loseWeight', goals.loseMale, goals.loseFemale],
  ['maintainCurrentWeight', goals.maintainMale, goals.maintainFemale],
  ['gainWeight', goals.gainMale, goals.gainFemale],
] as const;

const getGoals = (t: TFunction, { gender }: OnboardingData) =>
  GOALS.map(([name, male, female]) => ({
    value: UsageTarget[name],
    title: t(`onboarding.pagesUpdated.goal.${name}`),
    image: gender === OnboardingGender.male ? male : female,
  }));

const pages: Record<PageName, Page> = {
  intro: page({
    Component: OnboardingPageShortIntro,
    getComponentProps: (_, t) => ({ title: t('shortOnboarding.intro.title') }),
    bottomButton: { titleKey: 'shortOnboarding.getStarted' },
  }),

  gender: page({
    dataKey: 'gender',
    Component: OnboardingPageGender,
    bottomButton: { getIsButtonDisabled: ({ gender }) => !gender },
  }),

  goal: page({
    dataKey: 'achieve',
    Component: OnboardingPageGoal,
    getComponentProps: (answers, t) => ({ items: getGoals(t, answers) }),
    bottomButton: { getIsButtonDisabled: ({ achieve }) => !achieve },
  }),

  birthday: withTitleOnly(bodyPages.birthday, 'onboarding.pagesUpdated.birthday.title'),
  units: withContinueButton(bodyPages.units),
  height: withTitleOnly(bodyPages.height, 'shortOnboarding.height.title'),
  weight: withTitleOnly(bodyPages.weight, 'shortOnboarding.weight.title'),
  targetWeight: withTitleOnly(bodyPages.targetWeight, 'shortOnboarding.targetWeight.title'),

  bmr: page({
    Component: OnboardingPageRate,
    getComponentProps: (answers, t) => ({
      image: Images.onboarding.bmr,
      title: t('shortOnboarding.bmr.title'),
      subtitle: t('kcal', { count: Math.round(getBMR(answers)) }),
      description: t('shortOnboarding.bmr.description'),
    }),
    bottomButton: {},
  }),

  activityLevel: withContinueButton(
    question({
      dataKey: 'activityLevel',
      keyPrefix: 'shortOnboarding.activityLevel',
      descriptionKey: 'shortOnboarding.activityLevel.description',
      answers: {
        sedentary: OnboardingActivityLevel.sedentary,
        moderately: OnboardingActivityLevel.active,
        veryActive: OnboardingActivityLevel.veryActive,
      },
      emoji: shortOnboardingActivityLevelEmoji,
      describe: getDescriptionKey,
    }),
  ),

  stepGoal: page({
    dataKey: 'stepGoal',
    Component: OnboardingPageStepGoal,
    bottomButton: {},
  }),

  exercise: withContinueButton(
    question({
      dataKey: 'exercise',
      keyPrefix: 'shortOnboarding.exercise.sessionsAWeek',
      titleKey: 'shortOnboarding.exercise.title',
      descriptionKey: 'shortOnboarding.exercise.description',
      answers: OnboardingExerciseFrequency,
    }),
  ),

  training: withContinueButton(
    question({
      dataKey: 'training',
      keyPrefix: 'shortOnboarding.training',
      descriptionKey: 'shortOnboarding.training.description',
      answers: OnboardingTraining,
      emoji: onboardingTrainingEmoji,
    }),
  ),

  amr: page({
    Component: OnboardingPageRate,
    getComponentProps: (answers, t) => ({
      image: Images.onboarding.amr,
      title: t('shortOnboarding.amr.title'),
      subtitle: t('kcal', { count: Math.round(getTDEE(toCalorieGoalInput(answers))) }),
      description: t('shortOnboarding.amr.description'),
    }),
    bottomButton: {},
  }),

  speed: withProps(bodyPages.speed, t => ({
    recommendation: t('shortOnboarding.speed.recommendation'),
  })),

  // Only asks about burned calories: the answer `workouts` is derived from `exercise`.
  workouts: withContinueButton(
    question({
      dataKey: 'addBurnedCalories',
      keyPrefix: 'shortOnboarding.workouts',
      answers: { include: true, keepSeparate: false },
      describe: getDescriptionKey,
    }),
  ),

  appleHealth: {
    ...bodyPages.healthData,
    canGoBack: true,
    canSkip: true,
    bottomButton: {
      ...bodyPages.healthData.bottomButton,
      titleKey: 'onboarding.pagesUpdated.healthData.button',
    },
  },

  diet: withContinueButton(
    question({
      dataKey: 'dietType',
      keyPrefix: 'shortOnboarding.diet',
      answers: diets,
      describe: getDescriptionKey,
      getLabel: (t, value) =>
        value === DietType.balanced ? t('shortOnboarding.recommended') : undefined,
    }),
  ),

  mealRouting: withTitleOnly(
    createMealTimesPage(ShortOnboardingPageKey.mealRouting),
    'shortOnboarding.mealRouting.title',
  ),
  notification: eatingPages.notification,
  magic: page({ Component: OnboardingPageShortMagic, canGoBack: false }),
  personalPlan: eatingPages.personalPlan,
  leaveReview: withProps(eatingPages.review, () => ({ tracksAfterRating: false })),
  cheatMeal: withContinueButton(eatingPages.cheatMeal),
  weekdays: eatingPages.weekdays,
};

const graph: FlowGraph<OnboardingData, PageName> = {
  intro: 'gender',
  gender: 'goal',
  goal: 'birthday',
  birthday: 'units',
  units: 'height',
  height: 'weight',
  weight: 'targetWeight',
  targetWeight: 'bmr',
  bmr: 'activityLevel',
  activityLevel: 'stepGoal',
  stepGoal: 'exercise',
  exercise: 'training',
  training: 'amr',
  amr: 'speed',
  speed: 'workouts',
  workouts: () => (isIOS() ? 'appleHealth' : 'diet'),
  appleHealth: 'diet',
  diet: 'mealRouting',
  mealRouting: 'notification',
  notification: 'magic',
  magic: 'personalPlan',
  personalPlan: 'leaveReview',
  leaveReview: 'cheatMeal',
  cheatMeal: afterCheatMeal,
};

/** The pages of the short questionnaire, without health conditions, habits or food preferences. */
export const getShortOnboardingPages = () => createPageMap(pages, ShortOnboardingPageKey, graph);
