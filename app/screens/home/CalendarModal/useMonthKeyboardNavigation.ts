import { type ViewProps } from 'react-native';
import { type MonthNumber } from './months';

/** Phones change months by swipes and buttons only. */
export const useMonthKeyboardNavigation = (
  _month: MonthNumber,
  _step: (by: number) => void,
): ViewProps => ({});
