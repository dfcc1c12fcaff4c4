import { SCREEN_WIDTH } from '@/framework/utils/screen';

/** The least height of an open row, and what a row counts before it is measured. */
export const ROW_MIN_HEIGHT = 104;

/** Side of a dish's picture, the same in an open and a closed card. */
export const AVATAR_SIZE = 64;

/** Of a card's inside, before it is measured: texts without room would flash by letter under letter. */
export const EXPECTED_WIDTH = SCREEN_WIDTH - 80;

const GAP = 8;

/** Where a row's picture stands in the line of a closed card, each in the middle of its cell. */
function getCollapsedOffset(index: number, count: number, stageWidth: number): number {
  if (count < 1) return 0;
  const cellWidth = (stageWidth - GAP * (count - 1)) / count;
  return index * (cellWidth + GAP) + (cellWidth - AVATAR_SIZE) / 2;
}

const sumOf = (heights: readonly (number | undefined)[], count: number) =>
  Array.from({ length: count }, (_, index) => heights[index] || ROW_MIN_HEIGHT).reduce(
    (sum, height) => sum + height,
    0,
  );

/** How the rows of a day stand, in a line while the card is closed and below each other when open. */
export const DayCardOffsets = {
  getCollapsedOffset,
  getExpandedOffset: (heights: readonly (number | undefined)[], index: number) =>
    sumOf(heights, index),
  getExpandedHeight: sumOf,
};
