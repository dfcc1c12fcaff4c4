import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import './arabicDates';

test('Arabic uses PM from noon', () => {
  const halves = [0, 11, 12, 13].map(hour => dayjs().hour(hour).locale('ar').format('A'));
  expect(halves).toEqual(['ص', 'ص', 'م', 'م']);
});
