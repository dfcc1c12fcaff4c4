import hungarian from 'dayjs/locale/hu';
import { registerDateFormat } from './dateFormatPlugin';

// The library's own leave out the point that ends a shortened month.
Object.assign(hungarian, {
  monthsShort: 'jan._febr._márc._ápr._máj._jún._júl._aug._szept._okt._nov._dec.'.split('_'),
});

// Year before month before day. "MMMM D" stays without its point: texts join an ending to the day, as
// in "március 5-ig".
registerDateFormat('hu', pattern =>
  pattern
    .replace(/\bDD? (MMMM?),? YYYY/, 'YYYY. $1 D.')
    .replace(/(MMMM?) DD?, YYYY/, 'YYYY. $1 D.')
    .replace(/\bDD? (MMMM?)/, '$1 D.')
    .replace(/(MMMM?),? YYYY/, 'YYYY. $1'),
);
