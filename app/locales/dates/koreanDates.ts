import 'dayjs/locale/ko';
import { registerDateFormat } from './dateFormatPlugin';

// Applied in this order: day and month, year, weekday, time.
const replacements: [RegExp, string][] = [
  [/DD? MMMM?|MMMM? DD?/, 'M월 D일'],
  [/M월 D일,? YYYY/, 'YYYY년 M월 D일'],
  [/MMMM?,? YYYY/, 'YYYY년 M월'],
  [/(dddd?), (.+일)/, '$2, $1'],
  [/일, dddd/, '일 dddd'],
  [/일, ddd/, '일 (ddd)'],
  [/일, /, '일 '],
  [/hh?:mm A/, 'A h:mm'],
];

registerDateFormat('ko', pattern =>
  replacements.reduce((result, [from, to]) => result.replace(from, to), pattern),
);
