import czech from 'dayjs/locale/cs';
import { inflectMonths } from './inflectMonths';

inflectMonths(
  czech,
  'ledna_února_března_dubna_května_června_července_srpna_září_října_listopadu_prosince',
);
