import { type ViewProps } from 'react-native';

/** Phones turn the pages by finger and by the buttons above them. */
export const useMonthKeyboardNavigation = (
  _month: number,
  _step: (by: number) => void,
): ViewProps => ({});
