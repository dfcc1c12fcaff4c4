import { expect, it } from 'vitest';
import { mealState } from './mealState';
import {
  type MealAction,
  mealSessionActions,
  mealSessions,
  mealStateSelectors,
} from './mealSessions';

const { begin, end, change } = mealSessionActions;
const { update } = mealState.actions;

it('keeps the meals of each session separate, and ignores changes after it has ended', () => {
  const comment = (mealSessionId: string, scanComment: string) =>
    change(mealSessionId, update({ scanComment }) as MealAction);
  const mealStates = [
    begin('pie'),
    comment('pie', 'apple'),
    begin('soup'),
    comment('soup', 'hot'),
    end('soup'),
    comment('soup', 'too late'),
  ].reduce(mealSessions, undefined);
  const commentOf = (mealSessionId: string) =>
    mealStateSelectors.getState({ mealState: mealStates ?? {} }, mealSessionId).scanComment;
  expect([commentOf('pie'), commentOf('soup')]).toEqual(['apple', undefined]);
  expect(Object.keys(mealStates ?? {})).toEqual(['pie']);
});
