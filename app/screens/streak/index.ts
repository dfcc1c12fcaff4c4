export { Streak } from './Streak';
export { StreakView } from './StreakView';
