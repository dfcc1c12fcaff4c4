import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import './koreanDates';

const day = dayjs('2026-03-05 13:20:00');

test.each([
  ['D MMM', '3월 5일'],
  ['MMMM D', '3월 5일'],
  ['D MMM, HH:mm', '3월 5일 13:20'],
  ['DD MMM, YYYY HH:mm', '2026년 3월 5일 13:20'],
  ['ddd, D MMM', '3월 5일 (목)'],
  ['DD MMM, ddd', '3월 5일 (목)'],
  ['dddd, D MMMM', '3월 5일 목요일'],
  ['DD MMM YYYY, ddd', '2026년 3월 5일 (목)'],
  ['MMM, YYYY', '2026년 3월'],
  ['MMMM', '3월'],
  ['hh:mm A', '오후 1:20'],
  ['D MMM, h:mm A', '3월 5일 오후 1:20'],
  ['YYYY-MM-DD HH:mm:ss', '2026-03-05 13:20:00'],
])('%s is written %s in Korean', (pattern, written) => {
  expect(day.locale('ko').format(pattern)).toBe(written);
});
