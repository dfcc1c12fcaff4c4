import { useEffect, useRef, useState } from 'react';
import { type ScrollView, useWindowDimensions } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { getSnapProps, snapItemStyle, toScrollX } from './scrollSnap';

/** Scroll offsets that center each item, from the start of the row. */
function getSnapOffsets(widths: number[], sideInset: number, windowWidth: number) {
  let start = sideInset;
  return widths.map(width => {
    const center = start + width / 2;
    start += width;
    return Math.max(0, center - windowWidth / 2);
  });
}

interface CenteredItemOptions {
  count: number;
  selectedIndex: number;
  sideInset: number;
}

/** Centers the selected item of a row, and snaps to the items while scrolling. */
export function useCenteredItem({ count, selectedIndex, sideInset }: CenteredItemOptions) {
  const { width: windowWidth } = useWindowDimensions();
  const isRightToLeft = useIsRightToLeft();
  const scrollRef = useRef<ScrollView>(null);
  const isPositioned = useRef(false);
  const [widths, setWidths] = useState<Record<number, number>>({});
  const measured = Array.from({ length: count }, (_, index) => widths[index] ?? 0);
  const isMeasured = measured.every(width => width > 0);
  const offsets = isMeasured ? getSnapOffsets(measured, sideInset, windowWidth) : [];
  const rowLength = measured.reduce((sum, width) => sum + width, 2 * sideInset);
  const maxOffset = rowLength - windowWidth;

  function scrollToItem(index: number, animated = true) {
    const offset = offsets[index];
    if (offset === undefined) return;
    scrollRef.current?.scrollTo({ x: toScrollX(offset, maxOffset, isRightToLeft), animated });
  }

  const selectedOffset = offsets[selectedIndex];
  useEffect(() => {
    if (selectedOffset === undefined) return;
    const x = toScrollX(selectedOffset, maxOffset, isRightToLeft);
    scrollRef.current?.scrollTo({ x, animated: isPositioned.current });
    isPositioned.current = true;
  }, [selectedOffset, maxOffset, isRightToLeft]);

  return {
    scrollRef,
    snapProps: getSnapProps(offsets.map(offset => toScrollX(offset, maxOffset, isRightToLeft))),
    itemStyle: snapItemStyle,
    setItemWidth: (index: number, width: number) =>
      setWidths(last => ({ ...last, [index]: width })),
    scrollToItem,
  };
}
