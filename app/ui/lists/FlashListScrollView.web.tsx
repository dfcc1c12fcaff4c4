import { useFlashListContext } from '@shopify/flash-list';
import { useId, useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';

/** FlashList's methods for nested lists, which its types omit. */
interface ParentList {
  markChildLayoutAsPending: (id: string) => void;
  unmarkChildLayoutAsPending: (id: string) => void;
}

/** Adds the row's index to the DOM for `sortRows`. */
export const FlashListCell = ({ index, ...props }: ViewProps & { index: number }) => (
  <View {...props} {...{ dataSet: { row: index } }} />
);

const getIndex = (row: HTMLElement) => Number(row.dataset.row);

/**
 * FlashList recycles rows, so their DOM order differs from the visual order. Sorts them for the Tab
 * key and screen readers.
 */
function sortRows(list: HTMLElement) {
  const rows = [...list.querySelectorAll<HTMLElement>(':scope > * > [data-row]')];
  // Moving a node would blur it and cancel a press, so the focused row stays in place.
  const anchor = rows.find(row => row.contains(document.activeElement)) ?? rows[rows.length >> 1];
  if (!anchor) return;

  rows.sort((a, b) => getIndex(a) - getIndex(b));
  const index = rows.indexOf(anchor);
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
 * Hidden screens have no size in browsers, so FlashList would render all rows. Pauses its layout
 * until the screen is visible again.
 */
export function FlashListScrollView({ children, ...props }: ScrollViewProps) {
  const id = useId();
  const list = useFlashListContext() as unknown as ParentList;
  const topMarker = useRef<View & HTMLElement>(null);

  // Runs on every render, since FlashList measures right afterwards and gets `onLayout` too late.
  useLayoutEffect(() => {
    if (topMarker.current?.offsetWidth) {
      sortRows(topMarker.current.parentElement!);
      list.unmarkChildLayoutAsPending(id);
    } else list.markChildLayoutAsPending(id);
  });

  return (
    <ScrollView {...props}>
      <View ref={topMarker} />
      {children}
    </ScrollView>
  );
}
