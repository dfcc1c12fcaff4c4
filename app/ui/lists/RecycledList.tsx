import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref } from 'react';
import { FlashListCell, FlashListScrollView } from './FlashListScrollView';

interface RecycledListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/** A list of any length below its figures: it draws only the rows that are seen. */
export const RecycledList = <Item,>(props: RecycledListProps<Item>) => (
  <FlashList
    // Else what is new at the top would push the figures over it out of view.
    maintainVisibleContentPosition={{ disabled: true }}
    renderScrollComponent={FlashListScrollView}
    CellRendererComponent={FlashListCell}
    bounces={false}
    overScrollMode="never"
    showsVerticalScrollIndicator={false}
    {...props}
  />
);
