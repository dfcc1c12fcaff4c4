import { SCREEN_HEIGHT } from './screen';

/** Phone sizes by height, named after the smallest phone of each. */
export enum ScreenSize {
  iPhoneSe1stGen,
  iPhoneSe2ndGen,
  iPhone13,
}

function getScreenSize(height = SCREEN_HEIGHT): ScreenSize {
  if (height >= 844) return ScreenSize.iPhone13;
  return height >= 667 ? ScreenSize.iPhoneSe2ndGen : ScreenSize.iPhoneSe1stGen;
}

/** Uses the screen size at launch. */
export const ScreenSizeUtils = {
  getScreenSize,
  /** A factor for layouts, which the app doesn't use. */
  getScreenSizeModifier: () => (getScreenSize() === ScreenSize.iPhone13 ? 1 : 0.5),
  greaterThan: (size: ScreenSize) => getScreenSize() > size,
};
