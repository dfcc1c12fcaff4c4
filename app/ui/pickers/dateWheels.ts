import { StyleSheet } from 'react-native';
import { ITEM_HEIGHT, ITEMS_VISIBLE } from './WheelPicker';

/** Both numbers included. */
export const numberItems = (from: number, to: number, toTitle: (value: number) => string) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    title: toTitle(from + index),
    value: from + index,
  }));

/** Wheels side by side for the parts of a date. */
export const dateWheelStyles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    overflow: 'hidden',
  },
  /** The outermost two items have turned out of sight. */
  wheel: { height: (ITEMS_VISIBLE - 2) * ITEM_HEIGHT },
});
