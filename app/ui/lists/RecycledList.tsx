import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref } from 'react';
import { FlashListCell, FlashListScrollView } from './FlashListScrollView';

interface RecycledListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/** `FlashList` with the app's defaults. Works in browsers too. */
export const RecycledList = <Item,>(props: RecycledListProps<Item>) => (
  <FlashList
    // Otherwise, items added at the top would scroll the list header out of view.
    maintainVisibleContentPosition={{ disabled: true }}
    renderScrollComponent={FlashListScrollView}
    CellRendererComponent={FlashListCell}
    bounces={false}
    overScrollMode="never"
    showsVerticalScrollIndicator={false}
    {...props}
  />
);
