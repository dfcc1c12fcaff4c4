export interface SelectionItemProps<Item, Data> {
  data: Data;
  item: Item;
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
