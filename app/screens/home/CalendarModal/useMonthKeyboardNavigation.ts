import { type ViewProps } from 'react-native';

/** Phones change months by swipes and buttons only. */
export const useMonthKeyboardNavigation = (
  _month: number,
  _step: (by: number) => void,
): ViewProps => ({});
