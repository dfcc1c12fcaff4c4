import { useFlashListContext } from '@shopify/flash-list';
import { useId, useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

/** What a list inside a list's row tells the outer one; the package's types leave it out. */
interface OuterList {
  markChildLayoutAsPending: (id: string) => void;
  unmarkChildLayoutAsPending: (id: string) => void;
}

/**
 * In a browser a hidden screen has no size. Its list would find all rows without a height, and draw
 * every one of years to fill the screen: until it is back, it measures nothing.
 */
export function ListScroller({ children, ...props }: ScrollViewProps) {
  const id = useId();
  const list = useFlashListContext() as unknown as OuterList;
  const top = useRef<View & HTMLElement>(null);

  // With each rendering: the list measures right after it, and hears of its size only later.
  useLayoutEffect(() => {
    if (top.current?.offsetWidth) list.unmarkChildLayoutAsPending(id);
    else list.markChildLayoutAsPending(id);
  });

  return (
    <ScrollView {...props}>
      <View ref={top} />
      {children}
    </ScrollView>
  );
}
