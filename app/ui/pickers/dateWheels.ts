import { StyleSheet } from 'react-native';
import { ITEM_HEIGHT, ITEMS_VISIBLE } from './WheelPicker';

/** Creates wheel items for a range of numbers, inclusive. */
export const createNumberItems = (from: number, to: number, toTitle: (value: number) => string) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    title: toTitle(from + index),
    value: from + index,
  }));

export const dateWheelStyles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    overflow: 'hidden',
  },
  /** Needs no space for the outermost rows, which are rotated out of view. */
  wheel: { height: (ITEMS_VISIBLE - 2) * ITEM_HEIGHT },
});
