import { SCREEN_WIDTH } from '@/framework/utils/screen';

/** Also the assumed height of rows that aren't measured yet. */
export const ROW_MIN_HEIGHT = 104;

export const DISH_IMAGE_SIZE = 64;

/** Used until the card is measured. Otherwise, texts would first wrap after each letter. */
export const ESTIMATED_CONTENT_WIDTH = SCREEN_WIDTH - 80;

const GAP = 8;

/** Horizontal position of an image in a collapsed card, centered in its cell. */
function getCollapsedOffset(index: number, count: number, contentWidth: number): number {
  if (count < 1) return 0;
  const cellWidth = (contentWidth - GAP * (count - 1)) / count;
  return index * (cellWidth + GAP) + (cellWidth - DISH_IMAGE_SIZE) / 2;
}

const sumHeights = (heights: readonly (number | undefined)[], count: number) =>
  Array.from({ length: count }, (_, index) => heights[index] || ROW_MIN_HEIGHT).reduce(
    (sum, height) => sum + height,
    0,
  );

/** Positions of a day's rows: side by side in a collapsed card, stacked in an expanded one. */
export const DayCardOffsets = {
  getCollapsedOffset,
  getExpandedOffset: (heights: readonly (number | undefined)[], index: number) =>
    sumHeights(heights, index),
  getExpandedHeight: sumHeights,
};
