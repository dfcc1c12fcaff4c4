/*
 * Lists the badges and maps each to the translation keys of its texts and to its images.
 */
import { Images } from '@/app/assets/images';

export enum BadgeType {
  gold = 'gold',
  silver = 'silver',
}

const { goldDaySeven, silverDayOne, backgroundDaySeven, backgroundDayOne } = Images.streak;

/**
 * `BadgeCard` and `BadgeModal` read their entry without a fallback, so a new badge type needs an
 * entry here as well.
 */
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
