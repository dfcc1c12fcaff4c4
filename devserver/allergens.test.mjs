import { expect, it } from 'vitest';
import { FOOD_ALLERGENS, FOODS } from '@/app/state/mealPlan/catalog/foods';
import { ALLERGENS as CHOICES } from '@/app/state/meals/allergens';
import { ALLERGENS } from './allergens.mjs';
import { parseMeal } from './parseMeal.mjs';

it('tags every allergen that users can choose', () => {
  expect(ALLERGENS.map(({ title }) => title)).toEqual(CHOICES);
});

it('finds the same allergens in a food as the meal plan', () => {
  const found = {};
  const expected = {};
  for (const name of Object.keys(FOODS)) {
    const [item] = parseMeal(name.replace(/[A-Z]/g, ' $&').toLowerCase()).items;
    if (!item) continue;
    found[name] = ALLERGENS.filter(({ letter }) => item.food.allergens.includes(letter)).map(
      ({ title }) => title,
    );
    expected[name] = CHOICES.filter(allergen => FOOD_ALLERGENS[name][allergen]);
  }
  expect(Object.keys(found).length).toBeGreaterThan(50);
  expect(found).toEqual(expected);
});
