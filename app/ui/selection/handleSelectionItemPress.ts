/*
 * Works out the next selection from the current one and the pressed item, and hands it to the
 * caller as a new array without touching the old one.
 */
import { isDeepEqual } from './isDeepEqual';
import { type SelectionRule } from './types';

export const isSelectionItemSelected = <Item>(selectedValues: readonly Item[], item: Item) =>
  selectedValues.includes(item);

/** Calls `onChangeSelection` with the selection that results from a press. */
export function handleSelectionItemPress<Item>({
  selectedValues,
  pressedItem,
  onChangeSelection,
  singleSelection = false,
  userCanUnselectItem = true,
  singleSelectionItems = [],
}: SelectionRule<Item> & { pressedItem: Item }): void {
  // Compares content, so an exclusive item is recognised even if it was created anew.
  const isExclusive = (item: Item) => singleSelectionItems.some(other => isDeepEqual(item, other));

  if (isSelectionItemSelected(selectedValues, pressedItem)) {
    // If items can't be deselected, all of them are kept and the callback still runs, with an
    // equal copy.
    const isKept = (item: Item) => !userCanUnselectItem || item !== pressedItem;
    onChangeSelection(selectedValues.filter(isKept));
  } else if (singleSelection || isExclusive(pressedItem)) {
    onChangeSelection([pressedItem]);
  } else {
    onChangeSelection([...selectedValues.filter(item => !isExclusive(item)), pressedItem]);
  }
}
