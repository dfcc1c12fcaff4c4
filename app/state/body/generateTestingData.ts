import { nanoid } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { randomInteger, randomTimeOn } from '@/app/state/random';
import { GOAL_WATER, type WaterDay, type WaterEntry } from './types';

const DAYS = 14;
const SKIPPED_SHARE = 0.3;
const VOLUMES = [200, 250, 300, 400, 500];

const makeDrink = (date: string): WaterEntry => ({
  id: nanoid(),
  volume: VOLUMES[randomInteger(0, VOLUMES.length - 1)] ?? 0,
  datetime: randomTimeOn(date),
});

/** Made-up drinks for the last two weeks. */
export function generateTestingData(): WaterDay[] {
  const dates = Array.from({ length: DAYS }, (_, back) => toDayKey(dayjs().subtract(back, 'days')));
  return dates
    .filter(() => Math.random() >= SKIPPED_SHARE)
    .map(date => {
      const items = Array.from({ length: randomInteger(1, 8) }, () => makeDrink(date));
      const totalVolume = items.reduce((sum, item) => sum + item.volume, 0);
      return { date, volumeGoal: GOAL_WATER, totalVolume, items };
    });
}
