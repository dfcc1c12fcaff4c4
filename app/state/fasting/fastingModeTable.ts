import { FastingModeKey } from './types';

const mode = <Name extends keyof typeof FastingModeKey>(
  name: Name,
  emoji: string,
  fastingHours: number,
  eatingHours: number,
) => ({
  key: FastingModeKey[name],
  title: FastingModeKey[name] as string,
  emoji,
  descriptionKey: `fastingModes.${name}.description` as const,
  fastingHours,
  eatingHours,
});

/** In display order. */
export const fastingModeTable = {
  [FastingModeKey.fourteenTen]: mode('fourteenTen', '🍏', 14, 10),
  [FastingModeKey.sixteenEight]: mode('sixteenEight', '🍊', 16, 8),
  [FastingModeKey.twentyFour]: mode('twentyFour', '🥝', 20, 4),
  [FastingModeKey.twentyTwoTwo]: mode('twentyTwoTwo', '🍋', 22, 2),
  // Weekly plans: one day of fasting, followed by days of eating.
  [FastingModeKey.sixOne]: mode('sixOne', '🥥', 24, 144),
  [FastingModeKey.fiveTwo]: mode('fiveTwo', '🥑', 24, 48),
};
