import { FastingModeKey } from './types';

const createMode = <Name extends keyof typeof FastingModeKey>(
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
  [FastingModeKey.fourteenTen]: createMode('fourteenTen', '🍏', 14, 10),
  [FastingModeKey.sixteenEight]: createMode('sixteenEight', '🍊', 16, 8),
  [FastingModeKey.twentyFour]: createMode('twentyFour', '🥝', 20, 4),
  [FastingModeKey.twentyTwoTwo]: createMode('twentyTwoTwo', '🍋', 22, 2),
  // Weekly modes: one day of fasting, followed by days of eating.
  [FastingModeKey.sixOne]: createMode('sixOne', '🥥', 24, 144),
  [FastingModeKey.fiveTwo]: createMode('fiveTwo', '🥑', 24, 48),
};
