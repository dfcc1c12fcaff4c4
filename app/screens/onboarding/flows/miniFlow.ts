import { Pictures } from '@/app/assets/pictures';
import { createPageMap, type FlowGraph } from '@/app/ui/pageEngine';
import { getInitialOnboardingData } from '../answers/defaults';
import { type OnboardingData } from '../answers/OnboardingData';
import { type CalorieGoalAnswerKey } from '../answers/toCalorieGoalAnswers';
import { OnboardingPageWithImage } from '../pages/OnboardingPageWithImage';
import { OnboardingPageKey } from '../vocabulary/pageKeys';
import { fullPages } from './fullFlow';
import { afterCheatMeal, type PageName } from './graph';
import { page } from './question';

/** The pages of what may still be open after the questions on the web, in their order. */
const CANDIDATES: Record<CalorieGoalAnswerKey, PageName> & {
  [key in keyof OnboardingData]: PageName;
} = {
  achieve: 'goal',
  birthYear: 'birthday',
  gender: 'gender',
  units: 'units',
  height: 'height',
  weight: 'weight',
  targetWeight: 'targetWeight',
  activityLevel: 'activityLevel',
  workouts: 'workouts',
  speed: 'speed',
  dietType: 'dietType',
  dietaryRestriction: 'dietaryRestriction',
  firstMealTime: 'mealRouting',
  lastMealTime: 'mealRouting',
  weekends: 'cheatMeal',
  addBurnedCalories: 'addBurnedCalories',
};

const intro = page({
  Component: OnboardingPageWithImage,
  getComponentProps: (_, t) => ({
    title: t('onboarding.mini.intro.title'),
    description: t('onboarding.mini.intro.description'),
    image: Pictures.onboarding.miniIntro,
  }),
  bottomButton: {},
});

const isFilled = (answer: unknown) =>
  Array.isArray(answer) ? answer.length > 0 : answer !== undefined && answer !== '';

const afterWeekends = (answers: OnboardingData): PageName =>
  afterCheatMeal(answers) ??
  (isFilled(answers.addBurnedCalories) ? 'personalPlan' : 'addBurnedCalories');

/** The pages for somebody who has answered some questions on the web, and where they begin. */
export function getOnboardingMiniConfig(webAnswers: OnboardingData = {}) {
  const given = Object.entries(webAnswers).flatMap(([key, answer]) =>
    isFilled(answer) ? key : [],
  );
  const open = Object.entries(CANDIDATES).filter(([key]) => !given.includes(key));
  const names = [...new Set(open.map(([, name]) => name))].flatMap((name): PageName[] =>
    name === 'cheatMeal' ? [name, 'weekdays'] : [name],
  );
  const order: PageName[] = ['intro', ...names, 'notification', 'magic', 'personalPlan'];
  const inOrder: FlowGraph<OnboardingData, PageName> = Object.fromEntries(
    order.map((name, index) => [name, order[index + 1]]),
  );

  return {
    initialData: { ...getInitialOnboardingData(), ...webAnswers },
    pages: createPageMap({ ...fullPages, intro }, OnboardingPageKey, {
      ...inOrder,
      cheatMeal: afterWeekends,
    }),
  };
}
