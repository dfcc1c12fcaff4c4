import { expect, it, vi } from 'vitest';
import {
  getBurnedKcal,
  getPhysicalActivityItem,
  physicalActivityItems,
} from './physicalActivityItems';

vi.mock('@/app/ui/icons', () => ({ Icons: { px32: {} } }));

const getKcal = (title: string, minutes: number) => {
  const item = [...physicalActivityItems.values()].find(({ titleKey }) => titleKey.endsWith(title));
  return item && getBurnedKcal(item, minutes);
};

it('lists each Health Connect exercise type once, sorted by number', () => {
  const keys = [...physicalActivityItems.keys()].map(Number);
  expect(keys).toHaveLength(16);
  expect(keys).toEqual([...keys].sort((a, b) => a - b));
  expect(getPhysicalActivityItem(70)?.titleKey).toContain('functionalStrengthTraining');
  expect(getPhysicalActivityItem(0)?.titleKey).toContain('coreTraining');
  expect(getPhysicalActivityItem(undefined)).toBeUndefined();
});

it.each([
  ['walking', 30, 140],
  ['cycling', 15, 163],
  // Slightly below .5 due to floating-point precision.
  ['indoorRowing', 105, 962],
  ['running', 0, 0],
])('%s for %d minutes burns %d kcal', (title, minutes, kcal) => {
  expect(getKcal(title, minutes)).toBe(kcal);
});
