import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import './japaneseDates';

const day = dayjs('2026-03-05 13:20:00');

test.each([
  ['D MMM', '3月5日'],
  ['MMMM D', '3月5日'],
  ['D MMM, HH:mm', '3月5日 13:20'],
  ['DD MMM, YYYY HH:mm', '2026年3月5日 13:20'],
  ['ddd, D MMM', '3月5日（木）'],
  ['DD MMM, ddd', '3月5日（木）'],
  ['dddd, D MMMM', '3月5日 木曜日'],
  ['DD MMM YYYY, ddd', '2026年3月5日（木）'],
  ['MMM, YYYY', '2026年3月'],
  ['MMMM', '3月'],
  ['hh:mm A', '午後1:20'],
  ['YYYY-MM-DD HH:mm:ss', '2026-03-05 13:20:00'],
])('%s is written %s in Japanese', (pattern, written) => {
  expect(day.locale('ja').format(pattern)).toBe(written);
});

test('doesn’t change other languages', () => {
  expect(day.locale('en').format('ddd, D MMM')).toBe('Thu, 5 Mar');
});
