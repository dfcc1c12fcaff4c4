import dayjs, { type PluginFunc } from 'dayjs';
import 'dayjs/locale/ja';

/** From the patterns that other languages read well to those that Japanese does. */
const rewritings: [RegExp, string][] = [
  [/DD? MMMM?|MMMM? DD?/, 'M月D日'],
  [/M月D日,? YYYY/, 'YYYY年M月D日'],
  [/MMMM?,? YYYY/, 'YYYY年M月'],
  [/dddd, (\S+日)/, '$1 dddd'],
  [/ddd, (\S+日)/, '$1（ddd）'],
  [/(\S+日), dddd/, '$1 dddd'],
  [/(\S+日), ddd/, '$1（ddd）'],
  [/日, /, '日 '],
];

const toJapanese = (pattern: string) =>
  rewritings.reduce((written, [from, to]) => written.replace(from, to), pattern);

/** Puts month before day, each with its sign, wherever a pattern names the month. */
const japaneseOrder: PluginFunc = (_, { prototype }) => {
  const format = prototype.format;
  prototype.format = function (pattern) {
    if (!pattern?.includes('MMM') || this.locale() !== 'ja') return format.call(this, pattern);
    return format.call(this, toJapanese(pattern));
  };
};

dayjs.extend(japaneseOrder);
