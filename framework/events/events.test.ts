/*
 * Checks the exact names and properties of events, since reports depend on them to the letter. The
 * table calls one event function per row and compares the last event recorded by testHooks,
 * including names with odd spacing or a Cyrillic letter. A separate test covers the limit on the
 * first-meals events, which depends on the store.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { testHooks } from '@/platform/testHooks';
import {
  AnalyticsCameraAction,
  AnalyticsMainAction,
  AnalyticsMealInputEntryAction,
} from './actions';
import { AnalyticsEvents } from './AnalyticsEvents';

// Imports are evaluated before the rest of a module, so a plain assignment would come too late for
// modules that read the variable while loading. vi.hoisted runs ahead of them.
vi.hoisted(() => {
  process.env.EXPO_PUBLIC_IS_TESTING_OR_DEV_VERSION = 'true';
});

/**
 * Shares a copy of the store whose getState replaces userProperties. The events read the shared
 * store when they are called, so a test can change the scan count between two calls.
 */
const setUserProperties = (userProperties: object) =>
  setSharedValues({
    store: { ...PBStore, getState: () => ({ ...PBStore.getState(), userProperties }) },
  });

beforeEach(() => setUserProperties({}));

const { Camera, Main, Meal, Onboarding, Settings, Statistics } = AnalyticsEvents;

test.each<[() => void, string, object | undefined]>([
  [() => Settings.shown(''), '[Settings] Show - Settings', undefined],
  [() => Settings.shown('Diet'), '[Settings] Show - Diet', undefined],
  [() => Statistics.shown(), '[Statistics] Show ', undefined],
  [
    () => Camera.action(AnalyticsCameraAction.photoButtonClicked),
    '[Camera] Action -  Photo Button Clicked',
    undefined,
  ],
  [
    () => Main.CaloriesBurned.action('yes'),
    '[Main] \u0421alories Burned Per Day',
    { values: 'yes' },
  ],
  [
    () => Main.action(AnalyticsMainAction.scanFood, ['a']),
    '[Main] Action - Scan Food',
    { values: ['a'] },
  ],
  [
    () => Main.action(AnalyticsMainAction.scanFood, { isFirst: true }),
    '[Main] Action - Scan Food',
    { isFirst: true },
  ],
  [
    () => Meal.finishAnalyze(AnalyticsMealInputEntryAction.photo, 120),
    '[Meal] Finish Analyze',
    { mode: 'Photo', timeMs: 120 },
  ],
  [
    () => Onboarding.lottieAnimationLoaded(120),
    '[Onboarding] Lottie Animation Loaded',
    { timeMs: '120' },
  ],
  [() => Onboarding.welcome(1), '[Onboarding] Welcome', { onboarding_version: 1 }],
  [() => Onboarding.completeOnboarding(), 'Onboarding Completed', { onboardingData: {} }],
])('%s is sent as "%s"', (send, name, properties) => {
  send();
  // toEqual treats a key with the value undefined like a missing one, so the rows with undefined
  // pass in both cases.
  expect(testHooks?.events.at(-1)).toEqual({ name, properties });
});

test('tracks the first meals until three scans have succeeded', () => {
  const count = () => testHooks?.events.length ?? 0;
  // Earlier tests have already recorded events, so the difference is compared and not the total.
  const before = count();
  Meal.FirstThreeMeals.track('Meal Logged');
  setUserProperties({ successfulScans: 2 });
  Meal.FirstThreeMeals.track('Meal Logged');
  setUserProperties({ successfulScans: 3 });
  Meal.FirstThreeMeals.track('Meal Logged');
  // The calls with no count and with 2 scans are sent, the one with 3 isn't.
  expect(count() - before).toBe(2);
});
