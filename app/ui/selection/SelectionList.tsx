/*
 * Renders the same selectable items as `SelectionGroup`, but as rows of a `FlatList`. Selected
 * state and presses take the same path through `handleSelectionItemPress`, so the parent owns the
 * selection here too.
 */
import {
  FlatList,
  type FlatListProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { handleSelectionItemPress, isSelectionItemSelected } from './handleSelectionItemPress';
import { type SelectionGroupProps } from './SelectionGroup';

interface SelectionListProps<Item, Data> extends Omit<
  SelectionGroupProps<Item, Data>,
  'itemsDistribution'
> {
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Put before the row's index: with the default, the third row gets the key `selection-item-2`.
   */
  keyExtractorPrefix?: string;
  /**
   * Spread before the list's own props, so `data`, `renderItem`, `keyExtractor`, `extraData` and
   * both styles have no effect when given here.
   */
  flatListProps?: Partial<FlatListProps<Item>>;
}

/** Scrollable `SelectionGroup`. */
export function SelectionList<Item, Data>({
  ItemComponent,
  data,
  getItemData,
  disabled,
  style,
  contentContainerStyle,
  keyExtractorPrefix = 'selection-item',
  flatListProps,
  ...rule
}: SelectionListProps<Item, Data>) {
  // `extraData` tells the list that its rows depend on the selection and not just on `data`.
  return (
    <FlatList
      {...flatListProps}
      data={data}
      extraData={rule.selectedValues}
      keyExtractor={(_, index) => `${keyExtractorPrefix}-${index}`}
      style={[styles.list, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      renderItem={({ item }) => (
        <ItemComponent
          data={getItemData(item)}
          item={item}
          selected={isSelectionItemSelected(rule.selectedValues, item)}
          disabled={disabled}
          onPress={pressedItem => handleSelectionItemPress({ ...rule, pressedItem })}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch' },
  content: { paddingHorizontal: 16 },
});
