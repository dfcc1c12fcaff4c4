import latvian from 'dayjs/locale/lv';
import { type Dayjs } from 'dayjs';
import { registerDateFormat } from './dateFormatPlugin';

const months =
  'janvāris_februāris_marts_aprīlis_maijs_jūnijs_jūlijs_augusts_septembris_oktobris_novembris_decembris'.split(
    '_',
  );

/** For `MMMM D`, which is only used after "līdz" ("until"), as in "līdz 3. maijam". */
const inflect = (month: string) => month.replace(/i?s$/, ending => (ending === 'is' ? 'im' : 'am'));

Object.assign(latvian, {
  months: (day: Dayjs, pattern: string) =>
    pattern === 'D. MMMM' ? inflect(months[day.month()] ?? '') : months[day.month()],
  monthsShort: 'janv._febr._marts_apr._maijs_jūn._jūl._aug._sept._okt._nov._dec.'.split('_'),
});

registerDateFormat('lv', pattern =>
  pattern
    .replace(/\bDD? (MMMM?)|(MMMM?) DD?\b/, (_, after = '', before = '') => `D. ${after}${before}`)
    .replace(/(D\. MMMM?|MMMM?),? YYYY/, 'YYYY. [gada] $1'),
);
