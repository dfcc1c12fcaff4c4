import { expect, it } from 'vitest';
import { mealState, type MealState } from '@/app/state/meals/mealState';
import { type MealRecord } from '@/app/state/meals/types';
import { buildMealRequest } from './buildMealRequest';

const meal = {} as MealRecord;
const barcode = { type: 'ean-13', value: '4006381333931' };

const CASES: [name: string, state: Partial<MealState>, expected: object | undefined][] = [
  [
    'a photo with a correction',
    { photo: 'file:///meal/1.jpg', scanComment: 'It is turkey' },
    {
      endpoint: 'get-calories-by-photo',
      promptParams: { comment: 'It is turkey' },
      hasComment: true,
    },
  ],
  [
    'a photo with a second correction',
    {
      photo: 'file:///meal/1.jpg',
      responseHistory: [
        { meal, comment: '' },
        { meal, comment: 'It is turkey' },
      ],
      scanComment: 'A large plate',
    },
    { promptParams: { comment: 'It is turkey\nA large plate' } },
  ],
  [
    'a barcode',
    { barcode },
    { promptParams: { type: 'ean-13', barcode: '4006381333931', comment: '' }, hasComment: false },
  ],
  [
    'a description as it was typed',
    { userDescription: ' Soup ' },
    { inputMode: 'Text', promptParams: { userText: ' Soup ' } },
  ],
  [
    'a description with all its corrections',
    {
      speechUserDescription: 'Soup',
      responseHistory: [
        { meal, comment: '' },
        { meal, comment: 'With bread' },
      ],
      scanComment: 'A large plate',
    },
    {
      inputMode: 'Audio',
      promptParams: { userText: 'Soup\nWith bread\nA large plate' },
      hasComment: true,
    },
  ],
  ['a blank description (no request)', { speechUserDescription: '  ' }, undefined],
];

it.each(CASES)('builds the request for %s', (_, state, expected) => {
  const request = buildMealRequest({ ...mealState.getInitialState(), ...state }, 'en');
  if (expected) expect(request).toMatchObject(expected);
  else expect(request).toBeUndefined();
});
