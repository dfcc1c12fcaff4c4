import { type Ref } from 'react';
import { FlatList, type FlatListProps, useWindowDimensions } from 'react-native';

/** Height of the smallest rows, in the fasting history. */
const MIN_ROW_HEIGHT = 72;

interface HistoryListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** Approximate distance of the first row from the top of the window. */
  firstRowOffset: number;
}

/** `FlatList` for years of records. */
export function HistoryList<Item>({ firstRowOffset, ...props }: HistoryListProps<Item>) {
  const { height } = useWindowDimensions();
  const visibleRows = Math.ceil((height - firstRowOffset) / MIN_ROW_HEIGHT);

  return (
    <FlatList
      // Rows with gestures and animations take long to mount. Those that aren't visible follow in
      // small batches.
      initialNumToRender={Math.max(visibleRows, 1)}
      maxToRenderPerBatch={2}
      windowSize={5}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      {...props}
    />
  );
}
