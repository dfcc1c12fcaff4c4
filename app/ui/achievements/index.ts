export { AchievementItemVariant } from './AchievementItem';
export { AchievementsSection } from './AchievementsSection';
