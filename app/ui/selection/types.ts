export interface SelectionItemProps<Item, Data> {
  data: Data;
  item: Item;
  /** Call it with `item`. */
  onPress: (item: Item) => void;
  selected: boolean;
  disabled?: boolean;
}

export interface SelectionRule<Item> {
  selectedValues: readonly Item[];
  onChangeSelection: (selectedValues: Item[]) => void;
  singleSelection?: boolean;
  userCanUnselectItem?: boolean;
  /** Items that deselect all others, such as "No allergies". */
  singleSelectionItems?: readonly Item[];
}
