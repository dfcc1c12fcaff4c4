import 'fake-indexeddb/auto';
import { expect, it } from 'vitest';
import { logMeal } from '@/app/state/meals/logMeal';
import { type EditableMeal } from '@/app/state/meals/types';
import { discardMealDraft, getMealDrafts, saveMealDraft } from './mealDrafts';

it('doesn’t restore a logged meal that changed while its screen closed', () => {
  const meal = { datetime: '2026-03-18 10:00:00', macrosTotal: { kcal: 100 } } as EditableMeal;
  const draft = { params: {}, resumed: { meal } } as never;
  saveMealDraft('soup', draft);
  void discardMealDraft('soup', { id: logMeal(meal), date: '2026-03-18' });
  saveMealDraft('soup', draft);
  expect(getMealDrafts()).toEqual([]);
});

it('restores unsaved input that an earlier version has saved', () => {
  const begun = { comment: 'With bread' };
  saveMealDraft('soup', { params: {}, resumed: { begun } } as never);
  expect(getMealDrafts()).toEqual([{ keptAs: 'soup', resumed: { sheetInput: begun } }]);
});
