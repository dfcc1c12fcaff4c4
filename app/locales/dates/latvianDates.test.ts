import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import './latvianDates';

test.each([
  ['MMM D, YYYY', '2026. gada 5. marts'],
  ['DD MMM YYYY, ddd', '2026. gada 5. marts, C'],
  ['dddd, D MMMM', 'ceturtdiena, 5. marts'],
  ['MMMM, YYYY', '2026. gada marts'],
  ['MMMM', 'marts'],
  ['MMMM D', '5. martam'],
])('%s is written %s in Latvian', (pattern, written) => {
  expect(dayjs('2026-03-05 13:20:00').locale('lv').format(pattern)).toBe(written);
});

test('inflects the month in MMMM D, which follows a preposition', () => {
  const written = Array.from({ length: 12 }, (_, month) =>
    dayjs(new Date(2026, month, 5))
      .locale('lv')
      .format('MMMM D')
      .slice(3),
  );
  expect(written.join(' ')).toBe(
    'janvārim februārim martam aprīlim maijam jūnijam jūlijam augustam septembrim oktobrim novembrim decembrim',
  );
});
