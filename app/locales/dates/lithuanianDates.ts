import lithuanian from 'dayjs/locale/lt';
import { registerDateFormat } from './dateFormatPlugin';

// Day.js uses uncommon abbreviations.
Object.assign(lithuanian, {
  monthsShort: 'saus._vas._kov._bal._geg._birž._liep._rugp._rugs._spal._lapkr._gruod.'.split('_'),
  weekdaysShort: 'sk_pr_an_tr_kt_pn_št'.split('_'),
});

// Year, month, day, weekday. Next to a full month name, year and day have a unit.
registerDateFormat('lt', pattern =>
  pattern
    .replace(/\bDD? (MMMM?)|(MMMM?) DD?\b/, (_, after = '', before = '') => `${after}${before} D`)
    .replace('MMMM D', 'MMMM D [d.]')
    .replace(/(MMMM( D \[d\.\])?),? YYYY/, 'YYYY [m.] $1')
    .replace(/(MMM( D)?),? YYYY/, 'YYYY $1')
    .replace(/^(dddd?), (.+)$/, '$2, $1'),
);
