import { type Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

interface HistoryListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

/** `FlatList` for years of records. */
export const HistoryList = <Item,>(props: HistoryListProps<Item>) => (
  <FlatList
    // Small batches, since rows with gestures and animations take long to mount.
    maxToRenderPerBatch={2}
    windowSize={5}
    bounces={false}
    overScrollMode="never"
    showsVerticalScrollIndicator={false}
    {...props}
  />
);
