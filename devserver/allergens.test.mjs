import { expect, it } from 'vitest';
import { FoodAllergy } from '@/app/state/userProperties/enums';
import { ALLERGENS } from './allergens.mjs';

it('tags every allergen that users can choose', () => {
  const { none, ...allergens } = FoodAllergy;
  expect(ALLERGENS.map(({ title }) => title)).toEqual(Object.values(allergens));
});
