import { Pictures } from '@/app/assets/pictures';
import { createPageMap, type FlowGraph } from '@/app/ui/pageEngine';
import { getInitialOnboardingData } from '../answers/defaults';
import { type OnboardingData } from '../answers/OnboardingData';
import { OnboardingPageWithImage } from '../pages/OnboardingPageWithImage';
import { OnboardingPageKey } from '../vocabulary/pageKeys';
import { fullPages } from './fullFlow';
import { afterCheatMeal, type PageName } from './graph';
import { page } from './question';

/** What may still be open after the questions on the web, with the answers that each page gives. */
const CANDIDATES: [PageName, (keyof OnboardingData)[]][] = [
  ['goal', ['achieve']],
  ['birthday', ['birthYear']],
  ['gender', ['gender']],
  ['units', ['units']],
  ['height', ['height']],
  ['weight', ['weight']],
  ['targetWeight', ['targetWeight']],
  ['activityLevel', ['activityLevel']],
  ['workouts', ['workouts']],
  ['speed', ['speed']],
  ['dietType', ['dietType']],
  ['dietaryRestriction', ['dietaryRestriction']],
  ['mealRouting', ['firstMealTime', 'lastMealTime']],
  ['cheatMeal', ['weekends']],
  ['addBurnedCalories', ['addBurnedCalories']],
];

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
  const names = CANDIDATES.filter(([, keys]) => !keys.every(key => isFilled(webAnswers[key])))
    .map(([name]) => name)
    .flatMap((name): PageName[] => (name === 'cheatMeal' ? [name, 'weekdays'] : [name]));
  const order: PageName[] = ['intro', ...names, 'notification', 'magic', 'personalPlan'];
  const inOrder: FlowGraph<OnboardingData, PageName> = Object.fromEntries(
    order.map((name, at) => [name, order[at + 1]]),
  );

  return {
    initialData: { ...getInitialOnboardingData(), ...webAnswers },
    pages: createPageMap({ ...fullPages, intro }, OnboardingPageKey, {
      ...inOrder,
      cheatMeal: afterWeekends,
    }),
  };
}
