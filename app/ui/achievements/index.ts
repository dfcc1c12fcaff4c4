export { AchievementItemVariant } from './AchievementItem';
export { AchievementsSection, AchievementType } from './AchievementsSection';
