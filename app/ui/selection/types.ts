/** What each item of a selection is drawn with. */
export interface SelectionItemProps<Item, Data> {
  data: Data;
  item: Item;
  /** To be called with `item`. */
  onPress: (item: Item) => void;
  selected: boolean;
  disabled?: boolean;
}

export interface SelectionRule<Item> {
  selectedValues: readonly Item[];
  onChangeSelection: (selectedValues: Item[]) => void;
  singleSelection?: boolean;
  userCanUnselectItem?: boolean;
  /** Items that exclude all others, such as having no allergy. */
  singleSelectionItems?: readonly Item[];
}
