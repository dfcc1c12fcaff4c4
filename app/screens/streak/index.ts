export { GoldStreakView, SilverStreakView } from './BadgeView';
export { Streak } from './Streak';
export { StreakCompleted } from './StreakCompleted';
export { StreakInfo } from './StreakInfo';
export { StreaksDescription } from './StreaksDescription';
export { StreakView } from './StreakView';
