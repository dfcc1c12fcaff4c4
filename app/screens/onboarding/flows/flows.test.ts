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
import { OnboardingHealthConditions } from '../vocabulary/answers';
import { OnboardingPageKey } from '../vocabulary/pageKeys';
import { ShortOnboardingPageKey } from '../vocabulary/shortPageKeys';
import { getOnboardingPages } from './fullFlow';
import { getOnboardingMiniConfig } from './miniFlow';
import { getShortOnboardingPages } from './shortFlow';

type Group = 'aiSkan' | 'removal' | 'alcohol' | 'personalization' | 'eatOut';

const here = vi.hoisted(() => ({ isIOS: false, isPhone: true, groups: new Set<string>() }));
vi.mock('@/platform/os', () => ({ isIOS: () => here.isIOS, isAndroid: () => !here.isIOS }));
vi.mock('@/platform/health/healthStore', () => ({
  healthStore: {
    isSupported: () => here.isPhone,
  },
}));
vi.mock('./isInExperiment', () => ({
  isInExperiment: Object.fromEntries(
    ['aiSkan', 'removal', 'alcohol', 'personalization', 'eatOut'].map(group => [
      group,
      () => here.groups.has(group),
    ]),
  ),
}));

// The pages are described here, not drawn: whatever their parts ask of a phone is there.
const drawing = vi.hoisted(() => {
  const traps: ProxyHandler<object> = {
    has: () => true,
    get: (_, name) => (name === 'then' || typeof name === 'symbol' ? undefined : anything),
    apply: () => anything,
  };
  const anything: unknown = new Proxy(() => {}, traps);
  return () => new Proxy({}, traps);
});
vi.mock('react-native-reanimated', drawing);
vi.mock('react-native-gesture-handler', drawing);
vi.mock('react-native-worklets', drawing);
vi.mock('react-native-safe-area-context', drawing);
vi.mock('react-native-svg', drawing);
vi.mock('react-native-keyboard-controller', drawing);
vi.mock('expo-video', drawing);
vi.mock('expo-image', drawing);
vi.mock('expo-linear-gradient', drawing);
vi.mock('expo-status-bar', drawing);
vi.mock('@react-navigation/native', drawing);
vi.mock('@/app/screens/wellness', drawing);

const GROUPS: Group[] = ['aiSkan', 'removal', 'alcohol', 'personalization', 'eatOut'];
/** Without the flow's button: one has two of its own, one goes on after a while. */
const LEADING_ON: string[] = [OnboardingPageKey.addBurnedCalories, OnboardingPageKey.magic];
const INTRO = OnboardingPageKey.intro;
const nameOf = (key: string) =>
  Object.entries(OnboardingPageKey).find(([, value]) => value === key)?.[0] ?? key;

/** Answers that lead apart, or that texts depend on. */
const ANSWERS: OnboardingData[] = [
  {},
  { healthConditions: [OnboardingHealthConditions.other], units: OnboardingUnits.imperial },
  { healthConditions: [OnboardingHealthConditions.noneOfTheAbove] },
  ...Object.values(OnboardingWeekends).map(weekends => ({ weekends })),
  ...Object.values(UsageTarget).map(achieve => ({ achieve, weight: 70, targetWeight: 65 })),
];

beforeEach(() => {
  here.isIOS = false;
  here.isPhone = true;
  here.groups.clear();
});

function pass(pages: PageMap<OnboardingData>, answers: OnboardingData, start: string = INTRO) {
  const passed: string[] = [];
  let key: string | undefined = start;
  while (key !== undefined) {
    if (passed.includes(nameOf(key))) throw new Error(`Round and round at ${key}`);
    if (!pages[key]) throw new Error(`${passed.at(-1)} leads to ${key}, which isn't there`);
    passed.push(nameOf(key));
    key = pages[key]?.getNextPageKey(answers);
  }
  return passed;
}

/** Fails where the English table has no such text. */
async function makeTranslator() {
  const { default: table } = await locales.en();
  return ((key: string) => {
    const text = key
      .split('.')
      .reduce<unknown>((tree, part) => (tree as Record<string, unknown>)?.[part], table);
    if (typeof text !== 'string') throw new Error(`No text: ${key}`);
    return text;
  }) as TFunction;
}

test('whoever answers whatever, in any experiments, comes to an end and finds every page whole', async () => {
  const t = await makeTranslator();
  const seen = new Set<string>();
  for (const isIOS of [false, true]) {
    for (let mask = 0; mask < 2 ** GROUPS.length; mask++) {
      here.isIOS = isIOS;
      here.groups = new Set(GROUPS.filter((_, bit) => mask & (1 << bit)));
      const pages = getOnboardingPages();
      for (const answers of ANSWERS) {
        const passed = pass(pages, answers);
        passed.forEach(name => seen.add(name));
        expect(['cheatMeal', 'weekdays']).toContain(passed.at(-1));
      }
      for (const page of Object.values(pages)) {
        const [props] = ANSWERS.map(answers => page.getComponentProps?.(answers, t));
        const leadsOn = page.bottomButton ?? (props && 'mode' in props);
        expect(leadsOn || LEADING_ON.includes(page.pageKey), page.pageKey).toBeTruthy();
        for (const key of [page.bottomButton?.titleKey, page.skipTextKey]) if (key) t(key);
      }
    }
  }
  expect([...seen].sort()).toEqual(Object.keys(OnboardingPageKey).sort());
});

test.each([
  [50, 'on Android', {}],
  [48, 'on iOS', { isIOS: true }],
  [49, 'in a browser', { isPhone: false }],
  [37, 'on Android with pages left out', { groups: new Set(['removal']) }],
  [39, 'on iOS with pages left out', { isIOS: true, groups: new Set(['removal']) }],
])('%d pages %s', (count, _, place) => {
  Object.assign(here, place);
  expect(calcTotalSteps(INTRO, getOnboardingPages(), {})).toBe(count);
});

test.each([
  [24, 'on Android', false],
  [25, 'on iOS', true],
])(
  'the short questionnaire has %d pages %s, each with its texts and a way on',
  async (count, _, isIOS) => {
    const t = await makeTranslator();
    here.isIOS = isIOS;
    const pages = getShortOnboardingPages();
    const { intro, magic, cheatMeal, ...others } = ShortOnboardingPageKey;
    const passed = pass(pages, {}, intro);
    expect(passed).toHaveLength(count);
    expect(passed.includes(others.appleHealth)).toBe(isIOS);
    expect(pass(pages, { weekends: OnboardingWeekends.noIdRatherNot }, intro).at(-1)).toBe(
      cheatMeal,
    );
    for (const { pageKey, getComponentProps, bottomButton, skipTextKey } of Object.values(pages)) {
      ANSWERS.forEach(answers => getComponentProps?.(answers, t));
      expect(!!bottomButton, pageKey).toBe(pageKey !== magic);
      for (const key of [bottomButton?.titleKey, skipTextKey]) if (key) t(key);
    }
  },
);

test.each([
  [{ weight: 75 }, 'weekdays'],
  // Her plan has no deficit to spend.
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
  expect(pass(getOnboardingPages(), answers).at(-1)).toBe(lastPage);
});

test('an answer of the short questionnaire can be no, but has to be given', () => {
  const { bottomButton } = getShortOnboardingPages()[ShortOnboardingPageKey.workouts] ?? {};
  expect(bottomButton?.getIsButtonDisabled?.({})).toBe(true);
  expect(bottomButton?.getIsButtonDisabled?.({ addBurnedCalories: false })).toBe(false);
});

test('after the questions on the web only the open ones come', () => {
  const passWith = (web: OnboardingData, later: OnboardingData = {}) => {
    const { pages, initialData } = getOnboardingMiniConfig(web);
    return pass(pages, { ...initialData, ...later }).join(' ');
  };
  const body = { birthYear: 1990, height: 170, weight: 70, targetWeight: 65, speed: 0.5 };
  const saturdays = { weekends: OnboardingWeekends.saturdaysSundays };
  const never = { weekends: OnboardingWeekends.noIdRatherNot };

  expect(passWith(body, saturdays)).toBe(
    'intro goal gender units activityLevel workouts dietType dietaryRestriction mealRouting ' +
      'cheatMeal weekdays addBurnedCalories notification magic personalPlan',
  );
  expect(passWith({ ...body, ...saturdays, addBurnedCalories: false })).not.toMatch(
    /cheatMeal|weekdays|addBurnedCalories/,
  );
  expect(passWith(body, never)).toMatch(/cheatMeal addBurnedCalories notification/);
  expect(passWith({ ...body, addBurnedCalories: true }, never)).toMatch(/cheatMeal personalPlan$/);
});

test.each([
  [UsageTarget.gainWeight, 1.5, 0.8, 71],
  [UsageTarget.loseWeight, 1.5, 1.5, 65],
  [UsageTarget.loseWeight, -1, 0.1, 65],
  [UsageTarget.maintainCurrentWeight, 1e308, 0.5, 65],
])(
  'to %s, a pace of %d from the web becomes %d, and 65 of 70 kg %d',
  (achieve, given, speed, targetWeight) => {
    const { initialData } = getOnboardingMiniConfig({ weight: 70, targetWeight: 65, speed: given });
    expect(toProfile({ ...initialData, achieve })).toMatchObject({ speed, targetWeight });
  },
);

const YEAR = 2026;

test.each([
  ['a grown-up who loses', {}, true],
  ['a child who loses', { birthYear: YEAR - 17 }, false],
  [
    'a child who gains',
    { birthYear: YEAR - 17, targetWeight: 75, achieve: UsageTarget.gainWeight },
    true,
  ],
  [
    'somebody who stays too thin',
    { weight: 50, achieve: UsageTarget.maintainCurrentWeight },
    false,
  ],
  [
    'a user whose plan stops far from the target',
    {
      birthYear: YEAR - 66,
      height: 160,
      weight: 76,
      targetWeight: 66,
      activityLevel: OnboardingActivityLevel.sedentary,
    },
    false,
  ],
])('%s is encouraged or not', (_, change, isPraised) => {
  vi.setSystemTime(new Date(YEAR, 11, 31));
  const answers = {
    height: 170,
    weight: 70,
    targetWeight: 65,
    achieve: UsageTarget.loseWeight,
    ...change,
  };
  const passed = pass(getOnboardingPages(), answers);
  expect(passed.includes('greatGoal')).toBe(isPraised);
  expect(passed.includes('looseTwice')).toBe(isPraised);
  vi.useRealTimers();
});
