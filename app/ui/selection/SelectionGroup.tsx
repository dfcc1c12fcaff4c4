/*
 * Renders one `ItemComponent` per entry of `data` and keeps no selection state of its own. The
 * props it doesn't use itself are gathered in `rule` and go with the pressed item to
 * `handleSelectionItemPress`, which reports the next selection through `onChangeSelection`. The
 * parent has to pass that result back as `selectedValues`, otherwise a press changes nothing on
 * screen.
 */
import { type ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { handleSelectionItemPress, isSelectionItemSelected } from './handleSelectionItemPress';
import { type SelectionItemProps, type SelectionRule } from './types';

export interface SelectionGroupProps<Item, Data> extends SelectionRule<Item> {
  /**
   * `Item` is inferred from `data` and the selection props, `Data` from this component. `NoInfer`
   * turns a mismatch into a type error instead of a wider type.
   */
  ItemComponent: ComponentType<SelectionItemProps<NoInfer<Item>, Data>>;
  data: readonly Item[];
  /** Props of an item's component. */
  getItemData: (item: Item) => NoInfer<Data>;
  /** Items of a row wrap. */
  itemsDistribution?: 'column' | 'row';
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Controlled single or multiple selection. */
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
