import { expect, test } from 'vitest';
import { getDailyScale } from './getDailyScale';

const eaten = { minTop: 3000, topInterval: 600, step: 600, maxTopForStep: 4000 };
const burned = { minTop: 1800, topInterval: 600, step: 1000, maxTopForStep: 5000 };
// For values such as hours, where rounding the step to 100 would be wrong.
const smallAxis = { minTop: 18, topInterval: 6, step: 6, maxTopForStep: 24 };

test.each([
  [eaten, 0, 3000, 600],
  [eaten, 3000, 3000, 600],
  [eaten, 3001, 3600, 600],
  [eaten, 3600, 4200, 900],
  [eaten, 6000, 6600, 1400],
  [burned, 1800, 1800, 1000],
  [burned, 1801, 2400, 1000],
  [burned, 5000, 5400, 1100],
  [smallAxis, 20, 24, 6],
  [smallAxis, 26, 30, 6],
])('%o with a maximum of %i: top %i, step %i', (axis, highest, top, step) => {
  expect(getDailyScale([0, highest, 12], axis)).toEqual({ bottom: 0, top, step });
});
