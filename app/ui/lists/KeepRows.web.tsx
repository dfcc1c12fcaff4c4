import { useFlashListContext } from '@shopify/flash-list';
import { useId } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

/** What a list inside a list's row tells the outer one; the package's types leave it out. */
interface OuterList {
  markChildLayoutAsPending: (id: string) => void;
  unmarkChildLayoutAsPending: (id: string) => void;
}

/**
 * In a browser a hidden screen has no size. Its list would find all rows without a height, and draw
 * every one of years to fill the screen: until it is back, it measures nothing.
 */
export function KeepRows() {
  const id = useId();
  const list = useFlashListContext() as unknown as OuterList;

  function handleLayout({ nativeEvent }: LayoutChangeEvent) {
    if (nativeEvent.layout.width > 0) list.unmarkChildLayoutAsPending(id);
    else list.markChildLayoutAsPending(id);
  }

  return <View onLayout={handleLayout} />;
}
