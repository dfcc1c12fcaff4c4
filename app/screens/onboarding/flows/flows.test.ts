/*
 * Walks through the full, short and mini questionnaires without rendering them, to check that they
 * end, show the expected pages and have their texts. `visitPages` follows the successors from page
 * to page for fixed answers. The mocks of the platform, the health store and the experiments read
 * the shared `device`, which a test changes before it creates the pages and which is reset before
 * each test. Further cases cover the skipping rules and the limits for answers from the website.
 */
import { type TFunction } from 'i18next';
import { beforeEach, expect, test, vi } from 'vitest';
import { locales } from '@/app/locales';
import { UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingUnits,
  OnboardingWeekends,
} from '@/app/state/userProperties/onboardingAnswers';
import { calcTotalSteps, type PageMap } from '@/app/ui/pageEngine';
import { toProfile } from '../answers/applyOnboardingDataToStore';
import { type OnboardingData } from '../answers/OnboardingData';
import { OnboardingHealthConditions } from '../constants/answers';
import { OnboardingPageKey } from '../constants/pageKeys';
import { ShortOnboardingPageKey } from '../constants/shortPageKeys';
import { getOnboardingPages } from './fullFlow';
import { getOnboardingMiniConfig } from './miniFlow';
import { getShortOnboardingPages } from './shortFlow';

type Group = 'aiSkan' | 'removal' | 'alcohol' | 'personalization' | 'eatOut';

/**
 * Vitest moves `vi.mock` above the imports, so the factories need variables from `vi.hoisted`. The
 * mocks read the fields when they're called: change the fields, but keep the object.
 */
const device = vi.hoisted(() => ({ isIOS: false, isPhone: true, groups: new Set<string>() }));
// There's no third platform here, so the case "in a browser" is Android without a health store.
vi.mock('@/platform/os', () => ({ isIOS: () => device.isIOS, isAndroid: () => !device.isIOS }));
vi.mock('@/platform/health/healthStore', () => ({
  healthStore: {
    isSupported: () => device.isPhone,
  },
}));
// Repeats the names, because `GROUPS` isn't initialized yet when the imports run this factory.
vi.mock('./isInExperiment', () => ({
  isInExperiment: Object.fromEntries(
    ['aiSkan', 'removal', 'alcohol', 'personalization', 'eatOut'].map(group => [
      group,
      () => device.groups.has(group),
    ]),
  ),
}));

// Mocks native modules: the pages are created here, but not rendered.
const createMockModule = vi.hoisted(() => {
  const traps: ProxyHandler<object> = {
    // Vitest throws when an export isn't found in a mock, so every name has to count as present.
    has: () => true,
    // With a `then` function the module would look like a promise that never settles, and its
    // import would hang. Symbols are left undefined, so that JavaScript falls back to its default
    // behavior.
    get: (_, name) => (name === 'then' || typeof name === 'symbol' ? undefined : anything),
    apply: () => anything,
  };
  // A proxy can only be called if its target is a function. Calls and properties return the proxy
  // itself, so chains like `a.b().c` work while modules load.
  const anything: unknown = new Proxy(() => {}, traps);
  return () => new Proxy({}, traps);
});
vi.mock('react-native-reanimated', createMockModule);
vi.mock('react-native-gesture-handler', createMockModule);
vi.mock('react-native-worklets', createMockModule);
vi.mock('react-native-safe-area-context', createMockModule);
vi.mock('react-native-svg', createMockModule);
vi.mock('react-native-keyboard-controller', createMockModule);
vi.mock('expo-video', createMockModule);
vi.mock('expo-image', createMockModule);
vi.mock('expo-linear-gradient', createMockModule);
vi.mock('expo-status-bar', createMockModule);
vi.mock('@react-navigation/native', createMockModule);
vi.mock('@/app/screens/wellness', createMockModule);

const GROUPS: Group[] = ['aiSkan', 'removal', 'alcohol', 'personalization', 'eatOut'];
/** The first has its own buttons, the second continues automatically. */
const PAGES_WITHOUT_BUTTON: string[] = [
  OnboardingPageKey.addBurnedCalories,
  OnboardingPageKey.magic,
];
const INTRO = OnboardingPageKey.intro;
/**
 * Turns a key into its name in the enum, which is what `graph` uses. A key that isn't in the full
 * questionnaire comes back unchanged.
 */
const getPageName = (key: string) =>
  Object.entries(OnboardingPageKey).find(([, value]) => value === key)?.[0] ?? key;

/** Answers that affect the order of the pages or their texts. */
const ANSWERS: OnboardingData[] = [
  {},
  { healthConditions: [OnboardingHealthConditions.other], units: OnboardingUnits.imperial },
  { healthConditions: [OnboardingHealthConditions.noneOfTheAbove] },
  ...Object.values(OnboardingWeekends).map(weekends => ({ weekends })),
  ...Object.values(UsageTarget).map(achieve => ({ achieve, weight: 70, targetWeight: 65 })),
];

beforeEach(() => {
  device.isIOS = false;
  device.isPhone = true;
  // Empties the set that the previous test left, which may come from its row in `test.each`. Rows
  // therefore must not share a set.
  device.groups.clear();
});

/**
 * Returns the names of the visited pages in order. The answers don't change on the way, so coming
 * back to a page means that the walk wouldn't end.
 */
function visitPages(
  pages: PageMap<OnboardingData>,
  answers: OnboardingData,
  start: string = INTRO,
) {
  const visited: string[] = [];
  let key: string | undefined = start;
  while (key !== undefined) {
    if (visited.includes(getPageName(key))) throw new Error(`Endless loop at ${key}`);
    // Has to come before the lookup of the successor, where `?.` would make an unknown page look
    // like a regular end.
    if (!pages[key]) throw new Error(`${visited.at(-1)} leads to ${key}, which doesn't exist`);
    visited.push(getPageName(key));
    key = pages[key]?.getNextPageKey(answers);
  }
  return visited;
}

/** Throws if the English translation is missing. */
async function createTranslator() {
  const { default: table } = await locales.en();
  return ((key: string) => {
    // Follows a key like `a.b` down the table. An unknown part gives `undefined` for the rest of
    // the way, and a key that stops at a group gives an object; both fail the check for a string.
    const text = key
      .split('.')
      .reduce<unknown>((tree, part) => (tree as Record<string, unknown>)?.[part], table);
    if (typeof text !== 'string') throw new Error(`No text: ${key}`);
    return text;
  }) as TFunction;
}

test('every answer and experiment combination reaches the last page with all texts', async () => {
  const t = await createTranslator();
  const allVisited = new Set<string>();
  for (const isIOS of [false, true]) {
    // Each bit stands for one group, so the 32 masks cover all combinations. Mask 5 has bits 0 and
    // 2 set, which gives `aiSkan` and `alcohol`.
    for (let mask = 0; mask < 2 ** GROUPS.length; mask++) {
      device.isIOS = isIOS;
      device.groups = new Set(GROUPS.filter((_, bit) => mask & (1 << bit)));
      // Must come after the changes to `device`, because some pages are chosen when the map is
      // created.
      const pages = getOnboardingPages();
      for (const answers of ANSWERS) {
        const visited = visitPages(pages, answers);
        visited.forEach(name => allVisited.add(name));
        expect(['cheatMeal', 'weekdays']).toContain(visited.at(-1));
      }
      for (const page of Object.values(pages)) {
        // Calls the function for all answers, so that `t` throws if any variant lacks a text, but
        // keeps only the props for the empty answers.
        const [props] = ANSWERS.map(answers => page.getComponentProps?.(answers, t));
        // Single-choice questions continue without a button.
        const canContinue = page.bottomButton ?? (props && 'mode' in props);
        expect(
          canContinue || PAGES_WITHOUT_BUTTON.includes(page.pageKey),
          page.pageKey,
        ).toBeTruthy();
        for (const key of [page.bottomButton?.titleKey, page.skipTextKey]) if (key) t(key);
      }
    }
  }
  // Fails if a page can't be reached in any combination. Sorting makes the order of the visits
  // irrelevant.
  expect([...allVisited].sort()).toEqual(Object.keys(OnboardingPageKey).sort());
});

// iOS has 50 − 5 + 3 pages: it skips those from `healthConditions` to `empathy`, but adds three
// about eating habits and alcohol. A browser only lacks `healthData`.
test.each([
  [50, 'on Android', {}],
  [48, 'on iOS', { isIOS: true }],
  [49, 'in a browser', { isPhone: false }],
  [37, 'on Android with pages left out', { groups: new Set(['removal']) }],
  [39, 'on iOS with pages left out', { isIOS: true, groups: new Set(['removal']) }],
])('the full questionnaire has %d pages %s', (count, _, deviceChanges) => {
  Object.assign(device, deviceChanges);
  expect(calcTotalSteps(INTRO, getOnboardingPages(), {})).toBe(count);
});

// The one page more on iOS is `appleHealth`.
test.each([
  [24, 'on Android', false],
  [25, 'on iOS', true],
])(
  'the short questionnaire has %d pages %s, all with their texts and a way to continue',
  async (count, _, isIOS) => {
    const t = await createTranslator();
    device.isIOS = isIOS;
    const pages = getShortOnboardingPages();
    const { intro, magic, cheatMeal, ...others } = ShortOnboardingPageKey;
    const visited = visitPages(pages, {}, intro);
    expect(visited).toHaveLength(count);
    expect(visited.includes(others.appleHealth)).toBe(isIOS);
    expect(visitPages(pages, { weekends: OnboardingWeekends.noIdRatherNot }, intro).at(-1)).toBe(
      cheatMeal,
    );
    for (const { pageKey, getComponentProps, bottomButton, skipTextKey } of Object.values(pages)) {
      ANSWERS.forEach(answers => getComponentProps?.(answers, t));
      // `magic` is the one page that has to be without a button.
      expect(!!bottomButton, pageKey).toBe(pageKey !== magic);
      for (const key of [bottomButton?.titleKey, skipTextKey]) if (key) t(key);
    }
  },
);

// The rows differ only in the weight. A user of 52 kg with a target of 51 kg gets no bonus for
// cheat meals, so `afterCheatMeal` ends the questionnaire early.
test.each([
  [{ weight: 75 }, 'weekdays'],
  // This plan has no calorie deficit to redistribute.
  [{ weight: 52 }, 'cheatMeal'],
])('the last page for a user of %o is %s', (body, lastPage) => {
  const answers = {
    ...body,
    height: 165,
    targetWeight: 51,
    activityLevel: OnboardingActivityLevel.sedentary,
    achieve: UsageTarget.loseWeight,
    weekends: OnboardingWeekends.saturdaysSundays,
  };
  expect(visitPages(getOnboardingPages(), answers).at(-1)).toBe(lastPage);
});

// Tells `false` from `undefined`: a check for a truthy answer would lock out users who say no.
test('the question about burned calories needs an answer, which can be no', () => {
  const { bottomButton } = getShortOnboardingPages()[ShortOnboardingPageKey.workouts] ?? {};
  expect(bottomButton?.getIsButtonDisabled?.({})).toBe(true);
  expect(bottomButton?.getIsButtonDisabled?.({ addBurnedCalories: false })).toBe(false);
});

test('shows only pages that weren’t answered on the website', () => {
  // The answers from the website decide which pages there are; the new ones are given on the way
  // and only affect the walk.
  const visitMiniPages = (webAnswers: OnboardingData, newAnswers: OnboardingData = {}) => {
    const { pages, initialData } = getOnboardingMiniConfig(webAnswers);
    return visitPages(pages, { ...initialData, ...newAnswers }).join(' ');
  };
  const body = { birthYear: 1990, height: 170, weight: 70, targetWeight: 65, speed: 0.5 };
  const saturdays = { weekends: OnboardingWeekends.saturdaysSundays };
  const never = { weekends: OnboardingWeekends.noIdRatherNot };

  // The body data is known, so its pages are left out, but `units` is still asked.
  expect(visitMiniPages(body, saturdays)).toBe(
    'intro goal gender units activityLevel workouts dietType dietaryRestriction mealRouting ' +
      'cheatMeal weekdays addBurnedCalories notification magic personalPlan',
  );
  // With the weekends known, the introducing page `cheatMeal` goes too, not just the question
  // itself.
  expect(visitMiniPages({ ...body, ...saturdays, addBurnedCalories: false })).not.toMatch(
    /cheatMeal|weekdays|addBurnedCalories/,
  );
  expect(visitMiniPages(body, never)).toMatch(/cheatMeal addBurnedCalories notification/);
  expect(visitMiniPages({ ...body, addBurnedCalories: true }, never)).toMatch(
    /cheatMeal personalPlan$/,
  );
  // This plan has no calorie deficit for cheat meals.
  const plan = { ...body, weight: 52, targetWeight: 51, addBurnedCalories: true };
  expect(visitMiniPages(plan, saturdays)).toMatch(/cheatMeal notification magic personalPlan$/);
});

// Speeds are limited by the goal: at least 0.1 and at most 1.5 for losing weight, at most 0.8 for
// gaining. A target of 65 kg doesn't fit gaining from 70 kg, so it becomes 71.
test.each([
  [UsageTarget.gainWeight, 1.5, 0.8, 71],
  [UsageTarget.loseWeight, 1.5, 1.5, 65],
  [UsageTarget.loseWeight, -1, 0.1, 65],
  [UsageTarget.maintainCurrentWeight, 1e308, 0.5, 65],
])(
  'goal %s: a speed of %d from the website becomes %d, and a target of 65 kg at 70 kg becomes %d',
  (achieve, webSpeed, speed, targetWeight) => {
    const { initialData } = getOnboardingMiniConfig({
      weight: 70,
      targetWeight: 65,
      speed: webSpeed,
    });
    expect(toProfile({ ...initialData, achieve })).toMatchObject({ speed, targetWeight });
  },
);

const YEAR = 2026;

// Both sides of each rule are covered: a minor may gain weight but not lose it. The underweight
// user has a BMI of 50 / 1.7², about 17.3.
test.each([
  ['adult losing weight', {}, true],
  ['minor losing weight', { birthYear: YEAR - 17 }, false],
  [
    'minor gaining weight',
    { birthYear: YEAR - 17, targetWeight: 75, achieve: UsageTarget.gainWeight },
    true,
  ],
  [
    'underweight user maintaining weight',
    { weight: 50, achieve: UsageTarget.maintainCurrentWeight },
    false,
  ],
  [
    'target out of reach',
    {
      birthYear: YEAR - 66,
      height: 160,
      weight: 76,
      targetWeight: 66,
      activityLevel: OnboardingActivityLevel.sedentary,
    },
    false,
  ],
])('encourages users with a healthy and reachable goal: %s', (_, change, isEncouraged) => {
  // Fixes the year that the birth years are relative to, so the ages don't depend on when the test
  // runs.
  vi.setSystemTime(new Date(YEAR, 11, 31));
  const answers = {
    height: 170,
    weight: 70,
    targetWeight: 65,
    achieve: UsageTarget.loseWeight,
    ...change,
  };
  const visited = visitPages(getOnboardingPages(), answers);
  // Both motivational pages use the same check, so they have to appear or disappear together.
  expect(visited.includes('greatGoal')).toBe(isEncouraged);
  expect(visited.includes('looseTwice')).toBe(isEncouraged);
  vi.useRealTimers();
});
