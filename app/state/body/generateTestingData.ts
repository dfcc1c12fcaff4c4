import dayjs from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { newId } from '@/app/state/newId';
import { randomTimeOn } from '@/app/state/randomTimeOn';
import { RandomUtils } from '@/framework/experiments/RandomUtils';
import { type WaterDay, type WaterEntry } from './types';
import { makeWaterDay } from './waterDay';

const DAYS = 14;
const SKIPPED_SHARE = 0.3;
const VOLUMES = [200, 250, 300, 400, 500];

const makeDrink = (date: string): WaterEntry => ({
  id: newId(),
  volume: VOLUMES[RandomUtils.getInteger(0, VOLUMES.length - 1)] ?? 0,
  datetime: randomTimeOn(date),
});

export function generateTestingData(): WaterDay[] {
  const dates = Array.from({ length: DAYS }, (_, daysAgo) =>
    toDayKey(dayjs().subtract(daysAgo, 'days')),
  );
  return dates
    .filter(() => Math.random() >= SKIPPED_SHARE)
    .map(date => {
      const items = Array.from({ length: RandomUtils.getInteger(1, 8) }, () => makeDrink(date));
      return makeWaterDay(date, items);
    });
}
