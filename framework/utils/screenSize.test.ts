import { expect, test } from 'vitest';
import { ScreenSize, ScreenSizeUtils } from './ScreenSize';

test.each([
  [666, ScreenSize.iPhoneSe1stGen],
  [667, ScreenSize.iPhoneSe2ndGen],
  [843, ScreenSize.iPhoneSe2ndGen],
  [844, ScreenSize.iPhone13],
])('size for a height of %d', (height, size) => {
  expect(ScreenSizeUtils.getScreenSize(height)).toBe(size);
});
