import { expect, it } from 'vitest';
import { sortStoriesByViews } from './getStories';

it.each([
  [undefined, 'abc'],
  [['b'], 'acb'],
  // In the catalogue's order, not in that of viewing.
  [['c', 'a'], 'bac'],
])('with %s seen the row reads %s', (viewed, expected) => {
  const stories = ['a', 'b', 'c'].map(id => ({ id }));
  const order = sortStoriesByViews(stories, viewed).map(({ id }) => id);
  expect(order.join('')).toBe(expected);
});
