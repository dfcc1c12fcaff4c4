/*
 * Simulates two years of users against the real store and checks that following the calorie goal
 * doesn't make them underweight. A seeded generator creates the answers, which fill the store; the
 * goal is then read back daily and turned into a weight change, and the weight is logged weekly.
 * Users share the store and the faked date, so they run one after another, each starting with
 * cleared data. The IndexedDB import comes first, so that it's in place before the store loads.
 */
import 'fake-indexeddb/auto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { toDayKey } from '@/app/state/dates';
import { getTDEE } from '@/app/state/formulas/nutritionFormulas';
import { Actions, Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingEatingDisorder,
  OnboardingGender,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { applyOnboardingDataToStore } from './applyOnboardingDataToStore';
import { type OnboardingData } from './OnboardingData';
import { toCalorieGoalInput } from './toCalorieGoalInput';

/** To simulate more users, run `USERS=5000 npx vitest run twoYear`. */
const USERS = Number(process.env.USERS ?? 4);
const SEED = Number(process.env.SEED ?? 7);

/**
 * A daily deficit of 770 kcal takes off 0.1 kg.
 */
const KCAL_PER_KG = 7700;
const MIN_HEALTHY_BMI = 18.5;
const SIMULATED_WEEKS = 104;

/**
 * A Lehmer generator, because `Math.random` can't be seeded. A state of 0 would stay 0 forever,
 * hence the `+ 1`. Seed 7 starts at 55434, and its first draw is about 0.246 of the range.
 */
function createRandom(seed: number) {
  let last = seed * 7919 + 1;
  const between = (from: number, to: number) => {
    last = (last * 48271) % 2147483647;
    return from + (last / 2147483647) * (to - from);
  };
  // The fraction stays below 1, so the index stays below the length: 0.246 of five values is 1.23,
  // which picks index 1.
  const oneOf = <Value>(values: Value[]) => values[Math.floor(between(0, values.length))];
  return { between, oneOf };
}

type Random = ReturnType<typeof createRandom>;

const roundTenths = (value: number) => Math.round(value * 10) / 10;

/**
 * Each draw advances the generator, so adding or moving one changes the users that a seed gives.
 */
function createAnswers({ between, oneOf }: Random) {
  const { loseWeight, maintainCurrentWeight, gainWeight } = UsageTarget;
  const achieve = oneOf([loseWeight, loseWeight, loseWeight, maintainCurrentWeight, gainWeight]);
  const height = Math.round(between(150, 195));
  // Starts from a BMI of 17.5 to 32, so some users are underweight from the start. At 170 cm
  // that's 50.6 to 92.5 kg.
  const weight = roundTenths(between(17.5, 32) * (height / 100) ** 2);
  return {
    achieve,
    height,
    weight,
    targetWeight: weight + roundTenths(between(0, achieve === gainWeight ? 12 : -15)),
    speed: roundTenths(between(0.1, 1.5)),
    birthYear: Math.round(between(1956, 2010)),
    gender: oneOf(Object.values(OnboardingGender)),
    activityLevel: oneOf(Object.values(OnboardingActivityLevel)),
    workouts: oneOf(Object.values(OnboardingWorkouts)),
    weekends: oneOf(Object.values(OnboardingWeekends)),
    eatingDisorder: between(0, 1) < 0.03 ? OnboardingEatingDisorder.yes : undefined,
  } satisfies OnboardingData;
}

/**
 * Stores the weight of the offer along with the accepted goal. Does nothing without an offer.
 */
function acceptSaferGoal() {
  const date = toDayKey();
  const offer = Selectors.Global.selectSaferGoal(store.getState(), date);
  if (!offer) return;
  const { goal: calorieNorm, weight } = offer;
  const saferGoalAnswer = { date, weight, acceptedGoal: calorieNorm };
  store.dispatch(Actions.UserProperties.update({ calorieNorm, saferGoalAnswer }));
}

/**
 * The user follows the calorie goal, logs the weight weekly, sometimes mistypes it, may change the
 * target once, and accepts a safer goal.
 */
function simulateUser(random: Random) {
  const start = new Date(2026, 0, 5, 8);
  vi.setSystemTime(start);
  store.dispatch(Actions.Global.clearAllData());
  const answers = createAnswers(random);
  applyOnboardingDataToStore(answers);
  store.dispatch(Actions.Root.update(Root.app));

  const goalInput = toCalorieGoalInput(answers);
  // Users who start underweight are measured against their own first weight instead.
  const lowestHealthyWeight = Math.min(
    answers.weight,
    MIN_HEALTHY_BMI * (answers.height / 100) ** 2,
  );
  // Drawn from three times the simulated period, so about a third of the users change their
  // target.
  const targetChangeWeek = random.between(0, 3 * SIMULATED_WEEKS);
  let { weight } = answers;
  let lowestWeight = weight;
  for (let day = 1; day <= 7 * SIMULATED_WEEKS; day++) {
    // Must be read before the clock moves on, as it's the goal of the day that's ending.
    const goal = Selectors.Global.selectDCIForDate(store.getState(), toDayKey());
    // Eating 385 kcal less than the expenditure at the current weight takes off 0.05 kg.
    weight += (goal - getTDEE({ ...goalInput, weight })) / KCAL_PER_KG;
    lowestWeight = Math.min(lowestWeight, weight);
    vi.setSystemTime(new Date(2026, 0, 5 + day, 8));
    if (day % 7 > 0) continue;

    const loggedWeight = roundTenths(weight);
    // In about 5% of the weeks half the weight is logged first, and a goal offered for it is
    // accepted before the correction.
    const mistypedWeights = random.between(0, 1) < 0.05 ? [loggedWeight / 2] : [];
    for (const value of [...mistypedWeights, loggedWeight]) {
      store.dispatch(Actions.Weights.upsertOne({ date: toDayKey(), value }));
      acceptSaferGoal();
    }
    if (Math.floor(targetChangeWeek) === day / 7) {
      const targetWeight = loggedWeight - roundTenths(random.between(0, 12));
      store.dispatch(Actions.UserProperties.update({ targetWeight }));
      acceptSaferGoal();
    }
  }
  return { answers, kgBelowHealthyWeight: lowestHealthyWeight - lowestWeight };
}

// Other timers stay real, so asynchronous code still runs.
beforeEach(() => vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => vi.useRealTimers());

test(
  'users who follow their calorie goal and accept a safer one don’t become underweight',
  () => {
    const random = createRandom(SEED);
    const users = Array.from({ length: USERS }, () => simulateUser(random));
    // Allows 1.5 kg below the limit. Comparing with an empty list prints the answers of the
    // failing users.
    expect(users.filter(({ kgBelowHealthyWeight }) => kgBelowHealthyWeight > 1.5)).toEqual([]);
  },
  USERS * 20_000,
);
