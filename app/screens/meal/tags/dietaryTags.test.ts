import { expect, it } from 'vitest';
import { ALLERGENS } from '@/app/state/meals/allergens';
import { type MealDietaryTag, MealDietaryTagStatus } from '@/app/state/meals/types';
import { EatingStyle, FoodAllergy } from '@/app/state/userProperties/enums';
import { getDisplayedTags, getValidDietaryTags } from './dietaryTags';

const STATUS = {
  '+': MealDietaryTagStatus.verified,
  '!': MealDietaryTagStatus.attention,
  '?': MealDietaryTagStatus.notChecked,
};

/** Parses "Vegan+ Nuts!", with "_" for a space. */
const tags = (text: string): MealDietaryTag[] =>
  text
    .split(' ')
    .filter(Boolean)
    .map(tag => ({
      title: tag.slice(0, -1).replaceAll('_', ' '),
      status: STATUS[tag.slice(-1) as keyof typeof STATUS],
    }));

const { everything, vegan, vegetarian, pescatarian } = EatingStyle;
const { none, lactose, gluten, nuts } = FoodAllergy;

it.each([
  ['Vegan+ Lactose+ Gluten! Nuts+', everything, [], ''],
  ['Vegan+ Lactose+ Gluten! Nuts+', everything, [none], ''],
  ['Vegetarian+', vegan, [], 'Animal_products!'],
  ['Vegan+', vegan, [], 'Vegan+'],
  ['Pescatarian+', vegetarian, [], 'Fish!'],
  ['Meat! Fish!', vegetarian, [], 'Meat!'],
  ['Animal_products!', vegetarian, [], ''],
  ['Vegan+', pescatarian, [], 'Pescatarian+'],
  ['Vegan+ Lactose+ Gluten! Nuts+', vegan, [gluten, lactose], 'Vegan+ Lactose_free+ Gluten!'],
  ['Meat! Nut_free+ Lactose!', everything, [nuts, lactose], 'Lactose! Nut_free+'],
  ['Meat! Lactose+ Gluten+', everything, [nuts], ''],
  ['', vegan, [nuts, lactose, gluten], ''],
  ['Nut_free+ Nuts!', everything, [nuts], 'Nuts!'],
  ['Vegan+ Lactose? Gluten! Nuts+', vegan, [nuts], 'Ingredients_undetected?'],
  ['Fish! Lactose! Nuts?', vegetarian, [nuts, lactose], 'Fish! Lactose! Ingredients_undetected?'],
  // An unchecked diet doesn't cause “Animal products!”.
  ['Vegetarian? Lactose? Nuts?', vegan, [nuts], 'Ingredients_undetected?'],
])(
  'displays the tags "%s" for diet "%s" and allergies %j as "%s"',
  (food, style, allergies, expected) => {
    expect(getDisplayedTags(tags(food), style, allergies)).toEqual(tags(expected));
  },
);

const complete = [
  ...tags('Vegan+'),
  ...ALLERGENS.map(title => ({ title, status: MealDietaryTagStatus.attention })),
];
const [, ...withoutDiet] = complete;
const withoutLast = complete.slice(0, -1);

it.each([
  ['one diet and every allergen', complete, true],
  ['another order', complete.toReversed(), true],
  ['"Nut free" instead of "Nuts"', [...withoutLast, ...tags('Nut_free+')], false],
  ['two diets', [...withoutLast, ...tags('Meat!')], false],
  ['a repeated allergen', [...withoutLast, complete[1]], false],
  ['an extra tag', [...complete, ...tags('Meat!')], false],
  ['an unknown status', [{ title: 'Vegan', status: 'ok' }, ...withoutDiet], false],
  ['a missing entry', [null, ...withoutDiet], false],
  ['no list', undefined, false],
])('validates a response with %s', (_, answer, isValid) => {
  expect(getValidDietaryTags(answer)).toBe(isValid ? answer : undefined);
});
