export { Streak } from './Streak';
