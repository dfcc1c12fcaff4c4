import dayjs, { type PluginFunc } from 'dayjs';
import hungarian from 'dayjs/locale/hu';

// The library's own leave out the point that ends a shortened month.
Object.assign(hungarian, {
  monthsShort: 'jan._febr._márc._ápr._máj._jún._júl._aug._szept._okt._nov._dec.'.split('_'),
});

/** "MMMM D" stays without its point: texts join an ending to the day, as in "március 5-ig". */
const toHungarian = (pattern: string) =>
  pattern
    .replace(/\bDD? (MMMM?),? YYYY/, 'YYYY. $1 D.')
    .replace(/\bDD? (MMMM?)/, '$1 D.')
    .replace(/(MMMM?),? YYYY/, 'YYYY. $1');

/** Puts the year before the month and the month before the day. */
const hungarianOrder: PluginFunc = (_, { prototype }) => {
  const format = prototype.format;
  prototype.format = function (pattern) {
    if (!pattern?.includes('MMM') || this.locale() !== 'hu') return format.call(this, pattern);
    return format.call(this, toHungarian(pattern));
  };
};

dayjs.extend(hungarianOrder);
