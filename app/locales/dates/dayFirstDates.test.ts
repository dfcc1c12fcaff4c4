import dayjs from 'dayjs';
import 'dayjs/locale/af';
import 'dayjs/locale/ar';
import 'dayjs/locale/bg';
import 'dayjs/locale/de';
import 'dayjs/locale/es';
import 'dayjs/locale/es-mx';
import 'dayjs/locale/et';
import 'dayjs/locale/fi';
import 'dayjs/locale/fr';
import 'dayjs/locale/ms';
import 'dayjs/locale/nb';
import 'dayjs/locale/nl';
import 'dayjs/locale/pt';
import 'dayjs/locale/pl';
import 'dayjs/locale/pt-br';
import 'dayjs/locale/id';
import 'dayjs/locale/it';
import 'dayjs/locale/th';
import 'dayjs/locale/tr';
import 'dayjs/locale/sv';
import { expect, test } from 'vitest';
import './czechDates';
import './dayFirstDates';
import './greekDates';
import './hebrewDates';
import './romanianDates';
import './russianDates';
import './serbianDates';
import './slovakDates';
import './ukrainianDates';
import './slovenianDates';
import './vietnameseDates';

const day = dayjs('2026-05-03 13:20:00');

test.each([
  ['de', 'MMMM D', '3. Mai'],
  ['de', 'MMM D', '3. Mai'],
  ['de', 'ddd, D MMM', 'So., 3. Mai'],
  ['de', 'DD MMM, YYYY HH:mm', '3. Mai 2026 13:20'],
  ['de', 'MMM, YYYY', 'Mai 2026'],
  ['de', 'D. MMMM YYYY', '3. Mai 2026'],
  ['de', 'YYYY-MM-DD', '2026-05-03'],
  ['bg', 'MMMM D', '3 май'],
  ['el', 'MMMM D', '3 Μαΐου'],
  ['el', 'MMM, YYYY', 'Μάι 2026'],
  ['el', 'h:mm A', '1:20 μ.μ.'],
  ['fr', 'MMMM D', '3 mai'],
  ['fr', 'dddd, D MMMM', 'dimanche 3 mai'],
  ['es', 'MMMM D', '3 de mayo'],
  ['es', 'MMM D', '3 may'],
  ['es', 'MMMM, YYYY', 'mayo de 2026'],
  ['es-mx', 'MMMM D', '3 de mayo'],
  ['ms', 'MMMM D', '3 Mei'],
  ['nb', 'MMMM D', '3. mai'],
  ['nl', 'MMMM D', '3 mei'],
  ['pt', 'MMMM D', '3 de maio'],
  ['pl', 'MMMM D', '3 maja'],
  ['pl', 'MMMM, YYYY', 'maj 2026'],
  ['pt-br', 'MMMM D', '3 de maio'],
  ['id', 'MMMM D', '3 Mei'],
  ['it', 'MMMM D', '3 maggio'],
  ['cs', 'MMMM D', '3. května'],
  ['ru', 'ddd, D MMM', 'вс, 3 мая'],
  ['ru', 'MMMM D', '3 мая'],
  ['ru', 'MMMM, YYYY', 'май 2026'],
  ['ro', 'MMMM D', '3 mai'],
  ['sk', 'MMMM D', '3. mája'],
  ['sk', 'dddd, D MMMM', 'nedeľa, 3. mája'],
  ['sk', 'MMMM', 'máj'],
  ['sk', 'MMM, YYYY', 'máj 2026'],
  ['sl', 'MMMM D', '3. maja'],
  ['sl', 'ddd, D MMM', 'ned., 3. maj'],
  ['th', 'ddd, D MMM', 'อาทิตย์ 3 พ.ค.'],
  ['th', 'MMMM D', '3 พฤษภาคม'],
  ['et', 'MMMM D', '3. mai'],
  ['fi', 'MMMM D', '3. toukokuuta'],
  ['fi', 'ddd, D MMM', 'su 3.5.'],
  ['fi', 'DD MMM, YYYY HH:mm', '3.5.2026 13:20'],
  ['fi', 'MMM, YYYY', 'touko 2026'],
  ['tr', 'MMMM D', '3 Mayıs'],
  ['uk', 'ddd, D MMM', 'нд, 3 трав'],
  ['uk', 'MMMM D', '3 травня'],
  ['sr-cyrl', 'ddd, D MMM', 'нед, 3. мај'],
  ['sr-cyrl', 'MMMM D', '3. маја'],
  ['sr-cyrl', 'MMM, YYYY', 'мај 2026.'],
  ['sv', 'MMMM D', '3 maj'],
  ['af', 'MMMM D', '3 Mei'],
  ['ar', 'ddd, D MMM', 'أحد، 3 مايو'],
  ['he', 'MMMM D', '3 במאי'],
  ['he', 'ddd, D MMM', 'א׳, 3 במאי'],
  ['he', 'MMM, YYYY', 'מאי 2026'],
  ['vi', 'dddd, D MMMM', 'Chủ Nhật, 3 tháng 5'],
  ['vi', 'DD MMM, YYYY HH:mm', '3 thg 5, 2026 13:20'],
  ['en', 'MMMM D', 'May 3'],
])('in %s, the pattern %s results in %s', (locale, pattern, written) => {
  expect(day.locale(locale).format(pattern)).toBe(written);
});

test('French adds a suffix to the first day of a month', () => {
  expect(dayjs('2026-03-01').locale('fr').format('D MMM, YYYY')).toBe('1er mars 2026');
});
