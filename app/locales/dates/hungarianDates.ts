import hungarian from 'dayjs/locale/hu';
import { registerDateFormat } from './dateFormatPlugin';

// Day.js omits the period after abbreviated months.
Object.assign(hungarian, {
  monthsShort: 'jan._febr._márc._ápr._máj._jún._júl._aug._szept._okt._nov._dec.'.split('_'),
});

// Year, month, day. "MMMM D" has no period, since translations add a suffix, as in "március 5-ig".
registerDateFormat('hu', pattern =>
  pattern
    .replace(/\bDD? (MMMM?),? YYYY/, 'YYYY. $1 D.')
    .replace(/(MMMM?) DD?, YYYY/, 'YYYY. $1 D.')
    .replace(/\bDD? (MMMM?)/, '$1 D.')
    .replace(/(MMMM?),? YYYY/, 'YYYY. $1'),
);
