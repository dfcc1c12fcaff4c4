import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref } from 'react';
import { KeepRows } from './KeepRows';

interface RecycledListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
  ListHeaderComponent: ReactElement;
}

/** A list of any length below its figures: it draws only the rows that are seen. */
export const RecycledList = <Item,>({ ListHeaderComponent, ...props }: RecycledListProps<Item>) => (
  <FlashList
    // Else what is new at the top would push the figures over it out of view.
    maintainVisibleContentPosition={{ disabled: true }}
    bounces={false}
    overScrollMode="never"
    showsVerticalScrollIndicator={false}
    {...props}
    ListHeaderComponent={
      <>
        <KeepRows />
        {ListHeaderComponent}
      </>
    }
  />
);
