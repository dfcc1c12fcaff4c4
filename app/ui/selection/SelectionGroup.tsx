import { type ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { handleSelectionItemPress, isSelectionItemSelected } from './handleSelectionItemPress';
import { type SelectionItemProps, type SelectionRule } from './types';

export interface SelectionGroupProps<Item, Data> extends SelectionRule<Item> {
  ItemComponent: ComponentType<SelectionItemProps<NoInfer<Item>, Data>>;
  data: readonly Item[];
  /** What an item shows. */
  getItemData: (item: Item) => NoInfer<Data>;
  /** In a row the items wrap. */
  itemsDistribution?: 'column' | 'row';
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Items to choose one or several of. Their owner keeps the selection. */
export function SelectionGroup<Item, Data>({
  ItemComponent,
  data,
  getItemData,
  itemsDistribution = 'column',
  disabled,
  style,
  ...rule
}: SelectionGroupProps<Item, Data>) {
  return (
    <View style={[styles.group, itemsDistribution === 'row' && styles.row, style]}>
      {data.map((item, index) => (
        <ItemComponent
          key={index}
          data={getItemData(item)}
          item={item}
          selected={isSelectionItemSelected(rule.selectedValues, item)}
          disabled={disabled}
          onPress={pressedItem => handleSelectionItemPress({ ...rule, pressedItem })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
});
