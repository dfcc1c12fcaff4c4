import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import './arabicDates';

test('the afternoon begins at noon in Arabic', () => {
  const halves = [0, 11, 12, 13].map(hour => dayjs().hour(hour).locale('ar').format('A'));
  expect(halves).toEqual(['ص', 'ص', 'م', 'م']);
});
