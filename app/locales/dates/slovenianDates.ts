import slovenian from 'dayjs/locale/sl';
import { inflectMonths } from './inflectMonths';

// Day.js abbreviates "maj", which is already short.
Object.assign(slovenian, {
  monthsShort: 'jan._feb._mar._apr._maj_jun._jul._avg._sep._okt._nov._dec.'.split('_'),
});

inflectMonths(
  slovenian,
  'januarja_februarja_marca_aprila_maja_junija_julija_avgusta_septembra_oktobra_novembra_decembra',
);
