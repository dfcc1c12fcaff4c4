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

/** The plans, in the order in which they are offered. */
export const fastingModeTable = {
  [FastingModeKey.fourteenTen]: mode('fourteenTen', '🍏', 14, 10),
  [FastingModeKey.sixteenEight]: mode('sixteenEight', '🍊', 16, 8),
  [FastingModeKey.twentyFour]: mode('twentyFour', '🥝', 20, 4),
  [FastingModeKey.twentyTwoTwo]: mode('twentyTwoTwo', '🍋', 22, 2),
  // The weekly plans: one day of fasting, then days of eating.
  [FastingModeKey.sixOne]: mode('sixOne', '🥥', 24, 144),
  [FastingModeKey.fiveTwo]: mode('fiveTwo', '🥑', 24, 48),
};
