import { type TFunction } from 'i18next';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import {
  FastingModeKey,
  FastingStatus,
  type FastingState,
  FastingTimerMode,
} from '@/app/state/fasting/types';
import { FastingTexts } from './FastingTexts';
import { HOUR_MS } from './fastingTimes';

vi.mock('@/platform/device/deviceSettings', () => ({
  getDeviceSettings: () => ({ uses24hourClock: true }),
}));

const START = new Date('2026-03-18T20:00:00').getTime();
const MINUTE_MS = HOUR_MS / 60;

const t = ((key: string, values: object = {}) =>
  [key.replace('fasting.', ''), ...Object.values(values)].join(' ')) as unknown as TFunction;

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

function getTexts(status: FastingStatus, timerMode: FastingTimerMode, elapsedMs: number) {
  const now = START + elapsedMs;
  vi.setSystemTime(now);
  const hours = status === FastingStatus.fasting ? 16 : 8;
  const state: FastingState = {
    status,
    timerMode,
    modeKey: FastingModeKey.sixteenEight,
    startDate: START,
    plannedEndDate: START + hours * HOUR_MS,
  };
  return [
    FastingTexts.getTitleText(t, state, now),
    FastingTexts.getTimerText(t, state, now),
    FastingTexts.getProgressRightLegendText(t, state, now),
    FastingTexts.getProgressDescriptionText(t, state, now),
  ];
}

const { fasting, eating } = FastingStatus;
const { countdown, timer } = FastingTimerMode;

it.each([
  [
    fasting,
    countdown,
    16 * HOUR_MS - 30_000,
    ['youFastEndsIn', ' 00:00:30 ', '12:00', 'fatBurningHours 4'],
  ],
  [
    fasting,
    countdown,
    16 * HOUR_MS + 10 * MINUTE_MS,
    ['extraFastingTime', ' +00:10:00 ', 'nowEat', 'fatBurningHours 4'],
  ],
  [
    fasting,
    timer,
    123 * HOUR_MS + 5 * MINUTE_MS + 9000,
    ['youFastedFor', ' 123:05:09 ', 'nowEat', 'fatBurningHours 111'],
  ],
  // A new fast: the current time is rounded down to full seconds.
  [
    fasting,
    timer,
    -345,
    ['youFastedFor', ' 00:00:00 ', 'Thu 12:00', 'beforeYourBodySwitchesToFatBurning 12'],
  ],
  [
    eating,
    countdown,
    HOUR_MS,
    ['untilNextFasting', ' 07:00:00 ', 'Thu 04:00', 'enjoyYourMealsAndStart'],
  ],
  [
    eating,
    timer,
    9 * HOUR_MS,
    ['sinceLastFasting 09:00:00', ' timeToFast ', 'nowFast', 'startFastWhenYouReady'],
  ],
] as const)('returns the texts for %s with a %s after %d ms', (status, mode, elapsedMs, texts) => {
  expect(getTexts(status, mode, elapsedMs)).toEqual(texts);
});

it('shows the date instead of the weekday if a window ended over a week ago', () => {
  const state: FastingState = {
    status: eating,
    timerMode: countdown,
    modeKey: FastingModeKey.sixteenEight,
    startDate: START,
    plannedEndDate: START + 8 * HOUR_MS,
  };
  const getHeadings = (days: number) => {
    const now = START + days * 24 * HOUR_MS;
    vi.setSystemTime(now);
    return [FastingTexts.getTitleText(t, state, now), FastingTexts.getSubtitleText(t, state, now)];
  };
  expect(getHeadings(6)).toEqual(['sinceLastFasting 144:00:00', 'eatingEnded 8 Thu 04:00']);
  expect(getHeadings(8)).toEqual(['sinceLastFasting 18 Mar, 20:00', 'eatingEnded 8 19 Mar, 04:00']);
});

it.each([
  [2 * HOUR_MS + 29 * MINUTE_MS, 'beforeYourBodySwitchesToFatBurning 10'],
  [11.5 * HOUR_MS, 'yourBodySwitchesToFatBurning'],
  [13 * HOUR_MS, 'yourBodySwitchesToFatBurning'],
  [13.5 * HOUR_MS, 'fatBurningHours 1'],
  [13.5 * HOUR_MS + MINUTE_MS, 'fatBurningHours 2'],
])('shows the fat burning status after %d ms of fasting: %s', (elapsedMs, text) => {
  expect(getTexts(fasting, countdown, elapsedMs).at(-1)).toBe(text);
});
