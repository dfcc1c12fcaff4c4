import 'dayjs/locale/ja';
import { registerDateFormat } from './dateFormatPlugin';

// Applied in this order: day and month, year, weekday, time.
const replacements: [RegExp, string][] = [
  [/DD? MMMM?|MMMM? DD?/, 'M月D日'],
  [/M月D日,? YYYY/, 'YYYY年M月D日'],
  [/MMMM?,? YYYY/, 'YYYY年M月'],
  [/dddd, (\S+日)/, '$1 dddd'],
  [/ddd, (\S+日)/, '$1（ddd）'],
  [/(\S+日), dddd/, '$1 dddd'],
  [/(\S+日), ddd/, '$1（ddd）'],
  [/日, /, '日 '],
  [/hh?:mm A/, 'Ah:mm'],
];

registerDateFormat('ja', pattern =>
  replacements.reduce((result, [from, to]) => result.replace(from, to), pattern),
);
