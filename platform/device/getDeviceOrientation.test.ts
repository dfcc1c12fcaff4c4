import { expect, test } from 'vitest';
import { getDeviceOrientation } from './getDeviceOrientation';

test.each([
  ['upright', 0.1, 0.95, 'portrait'],
  ['with its top to the left', 0.97, 0.1, 'landscapeLeft'],
  ['with its top to the right', -0.97, 0.1, 'landscapeRight'],
  ['leaning', 0.7, 0.7, undefined],
  ['flat', 0, 0.05, undefined],
  ['on its head', 0, -1, undefined],
])('orientation of a phone held %s', (_, x, y, orientation) => {
  expect(getDeviceOrientation(x, y)).toBe(orientation);
});
