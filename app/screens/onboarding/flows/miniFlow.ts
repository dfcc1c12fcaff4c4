/*
 * Builds the page flow for users who already answered part of the questionnaire on the website.
 * The given answers are compared with a table from answer key to page, and the pages of missing
 * answers are chained between an intro and the closing pages. Page definitions are reused from the
 * full flow, with only the intro replaced. The chain is linear except after the cheat meal
 * question, where the next page depends on the answers.
 */
import { Images } from '@/app/assets/images';
import { getCheatMealDays } from '@/app/state/formulas/nutritionFormulas';
import { createPageMap } from '@/app/ui/pageEngine';
import { getInitialOnboardingData } from '../answers/defaults';
import { type OnboardingData } from '../answers/OnboardingData';
import { type CalorieGoalAnswerKey } from '../answers/toCalorieGoalInput';
import { OnboardingPageWithImage } from '../pages/OnboardingPageWithImage';
import { OnboardingPageKey } from '../constants/pageKeys';
import { fullPages } from './fullFlow';
import { afterCheatMeal, type PageName } from './graph';
import { page } from './question';

/** Pages for answers that can be missing after the questionnaire on the website, in display order. */
const PAGE_BY_ANSWER: Record<CalorieGoalAnswerKey, PageName> & {
  /**
   * The fields of OnboardingData are optional, so this part only permits further keys. The Record
   * part is what demands a page for each calorie goal key.
   */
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
    image: Images.onboarding.miniIntro,
  }),
  bottomButton: {},
});

/**
 * An empty list, an empty string and undefined count as missing. A stored false does count as an
 * answer, which matters for yes or no questions.
 */
const isAnswered = (answer: unknown) =>
  Array.isArray(answer) ? answer.length > 0 : answer !== undefined && answer !== '';

/** Returns the pages for all questions that weren't answered on the website. */
export function getOnboardingMiniConfig(webAnswers: OnboardingData = {}) {
  const answeredKeys = Object.entries(webAnswers).flatMap(([key, answer]) =>
    isAnswered(answer) ? key : [],
  );
  // Keeps the order of the table, so moving an entry there moves its page in the flow.
  const missing = Object.entries(PAGE_BY_ANSWER).filter(([key]) => !answeredKeys.includes(key));
  // The set merges both meal times into one mealRouting page, which appears if either time is
  // missing. The weekdays page has no answer of its own and is added right after cheatMeal.
  const names = [...new Set(missing.map(([, name]) => name))].flatMap((name): PageName[] =>
    name === 'cheatMeal' ? [name, 'weekdays'] : [name],
  );
  const order: PageName[] = ['intro', ...names, 'notification', 'magic', 'personalPlan'];
  // Points each page to its successor. If only speed is missing, this gives intro, speed,
  // notification, magic, personalPlan, and the last one maps to undefined, as nothing follows it.
  const linearGraph: Partial<Record<PageName, PageName>> = Object.fromEntries(
    order.map((name, index) => [name, order[index + 1]]),
  );

  return {
    initialData: { ...getInitialOnboardingData(), ...webAnswers },
    pages: createPageMap({ ...fullPages, intro }, OnboardingPageKey, {
      ...linearGraph,
      // Must come after the spread to replace the linear successor of cheatMeal, which would be
      // weekdays in every case.
      cheatMeal: answers => {
        // Without cheat meals, the plan opens directly if this was the last question.
        const opensPlan =
          getCheatMealDays(answers.weekends).length === 0 && isAnswered(answers.addBurnedCalories);
        // The last fallback is the successor of weekdays, so it jumps over that page: to
        // addBurnedCalories if that is still missing, otherwise to notification.
        return afterCheatMeal(answers) ?? (opensPlan ? 'personalPlan' : linearGraph.weekdays);
      },
    }),
  };
}
