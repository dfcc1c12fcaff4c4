import serbian from 'dayjs/locale/sr-cyrl';
import { inflectMonths } from './inflectMonths';

// Day.js capitalizes the names, and adds periods to abbreviations.
Object.assign(serbian, {
  months: 'јануар_фебруар_март_април_мај_јун_јул_август_септембар_октобар_новембар_децембар'.split(
    '_',
  ),
  monthsShort: 'јан_феб_мар_апр_мај_јун_јул_авг_сеп_окт_нов_дец'.split('_'),
  weekdays: 'недеља_понедељак_уторак_среда_четвртак_петак_субота'.split('_'),
  weekdaysShort: 'нед_пон_уто_сре_чет_пет_суб'.split('_'),
});

inflectMonths(
  serbian,
  'јануара_фебруара_марта_априла_маја_јуна_јула_августа_септембра_октобра_новембра_децембра',
);
