/*
 * Picks a random time on a day, in whole minutes, like `2026-03-02 07:05:00`.
 */
import { RandomUtils } from '@/framework/experiments/RandomUtils';

const randomTwoDigits = (max: number) => String(RandomUtils.getInteger(0, max)).padStart(2, '0');

export const randomTimeOn = (day: string): string =>
  `${day} ${randomTwoDigits(23)}:${randomTwoDigits(59)}:00`;
