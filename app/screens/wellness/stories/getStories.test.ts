import { expect, it } from 'vitest';
import { sortStoriesByViews } from './getStories';

it.each([
  [undefined, 'abc'],
  [['b'], 'acb'],
  // In the original order, not in the order of viewing.
  [['c', 'a'], 'bac'],
])('with %s viewed, the order is %s', (viewed, expected) => {
  const stories = ['a', 'b', 'c'].map(id => ({ id }));
  const order = sortStoriesByViews(stories, viewed).map(({ id }) => id);
  expect(order.join('')).toBe(expected);
});
