import { useFlashListContext } from '@shopify/flash-list';
import { useId, useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';

/** What a list inside a list's row tells the outer one; the package's types leave it out. */
interface OuterList {
  markChildLayoutAsPending: (id: string) => void;
  unmarkChildLayoutAsPending: (id: string) => void;
}

/** A row that tells its place in the list. */
export const FlashListCell = ({ index, ...props }: ViewProps & { index: number }) => (
  <View {...props} {...{ dataSet: { row: index } }} />
);

const getIndex = (row: HTMLElement) => Number(row.dataset.row);

/**
 * Rows are drawn anywhere, and stand in the page as they were made: the Tab key and screen readers
 * go by that, so they are brought into the order in which they are seen.
 */
function sortRows(list: HTMLElement) {
  const rows = [...list.querySelectorAll<HTMLElement>(':scope > * > [data-row]')];
  // What moves loses the focus, and a press that has begun on it.
  const fixed = rows.find(row => row.contains(document.activeElement)) ?? rows[rows.length >> 1];
  if (!fixed) return;

  rows.sort((one, other) => getIndex(one) - getIndex(other));
  const index = rows.indexOf(fixed);
  rows.slice(index).reduce((before, row) => {
    if (before.nextSibling !== row) before.after(row);
    return row;
  });
  rows.slice(0, index + 1).reduceRight((after, row) => {
    if (after.previousSibling !== row) after.before(row);
    return row;
  });
}

/**
 * In a browser a hidden screen has no size. Its list would find all rows without a height, and draw
 * every one of years to fill the screen: until it is back, it measures nothing.
 */
export function FlashListScrollView({ children, ...props }: ScrollViewProps) {
  const id = useId();
  const list = useFlashListContext() as unknown as OuterList;
  const top = useRef<View & HTMLElement>(null);

  // With each rendering: the list measures right after it, and hears of its size only later.
  useLayoutEffect(() => {
    if (top.current?.offsetWidth) {
      sortRows(top.current.parentElement!);
      list.unmarkChildLayoutAsPending(id);
    } else list.markChildLayoutAsPending(id);
  });

  return (
    <ScrollView {...props}>
      <View ref={top} />
      {children}
    </ScrollView>
  );
}
