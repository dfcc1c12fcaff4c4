import dayjs from 'dayjs';
import { expect, it } from 'vitest';
import { toDayKey } from '@/app/state/dates';
import { getStreakDayVariant, getWeekDatesFromFirstStreakDay } from './streakWeek';

const TODAY = '2026-03-18';
const VARIANT_SYMBOLS = {
  past: 'p',
  currentAchieved: 'A',
  currentNotAchieved: 'N',
  future: '.',
  gift: 'g',
};

it.each([
  ['no streak', 0, 0, 'N......'],
  ['one day, today', 1, 0, 'A......'],
  ['one day, yesterday', 1, 1, 'pN.....'],
  ['seven days through today', 7, 0, 'ppppppA'],
  ['seven days up to yesterday', 7, 1, 'N......'],
  ['nine days through today', 9, 0, 'pA.....'],
])('%s', (_, length, endedDaysAgo, week) => {
  const dates = Array.from({ length }, (__, index) =>
    toDayKey(dayjs(TODAY).subtract(endedDaysAgo + length - 1 - index, 'day')),
  );
  const days = getWeekDatesFromFirstStreakDay(dates[0] ?? TODAY, TODAY);
  const symbols = days.map(day => VARIANT_SYMBOLS[getStreakDayVariant(day, dates, TODAY)]);
  expect(symbols.join('')).toBe(week);
  expect(days).toContain(TODAY);
});
