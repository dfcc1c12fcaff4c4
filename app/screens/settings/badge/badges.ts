import { Pictures } from '@/app/assets/pictures';

export enum BadgeType {
  gold = 'gold',
  silver = 'silver',
}

const { goldDaySeven, silverDayOne, backgroundDaySeven, backgroundDayOne } = Pictures.streak;

export const BADGES = {
  [BadgeType.gold]: {
    title: 'newYearChallenge.sevenDayStreakBadge',
    description: 'newYearChallenge.sevenDayModalDescription',
    image: goldDaySeven,
    background: backgroundDaySeven,
  },
  [BadgeType.silver]: {
    title: 'newYearChallenge.dayOneLoggingBadge',
    description: 'newYearChallenge.oneDayModalDescription',
    image: silverDayOne,
    background: backgroundDayOne,
  },
} as const;
