import { type TFunction } from 'i18next';
import { expect, it } from 'vitest';
import { type ShareRouteParams } from '@/app/ui/navigation/routeParams';
import { getShareContent } from './getShareContent';

const t = ((key: string, values: object) =>
  [key, ...Object.values(values ?? {})].join(' ')) as unknown as TFunction;

it.each<[object, title: string, messageKeyPrefix: string]>([
  [{ type: 'scannedFood', mealData: { macrosTotal: { kcal: 512.6 } } }, 'scanResults 513', 'new'],
  [{ type: 'scannedFood', mealData: {} }, 'scanResults 0', 'new'],
  [{ type: 'streak', days: 5 }, 'shareStreakTitle 5', 'shareStreakDescription'],
  [{ type: 'goldStreak', days: 1 }, 'shareStreakTitleForOneDay 1', 'shareStreakDescription'],
])('for %j, the title is "%s"', (params, title, messageKeyPrefix) => {
  const shared = getShareContent(params as ShareRouteParams, t);
  expect(shared.title).toBe(title);
  expect(shared.message).toMatch(
    new RegExp(`^${messageKeyPrefix}\\w*\\nhttps://\\S+campaign=Sharelink$`),
  );
});
