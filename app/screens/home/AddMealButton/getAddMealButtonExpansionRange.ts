/** Start as a share of the end offset, if the water card is partly visible without scrolling. */
const ADD_MEAL_BUTTON_EXPANSION_START_PROGRESS = 0.4;

interface ScrollMeasurements {
  maxScrollOffset: number;
  scrollViewportHeight: number;
  waterIntakeY: number;
  waterIntakeHeight: number;
  /** Space below the water card, which the button covers. */
  contentBottomPadding: number;
}

export interface ExpansionRange {
  startOffset: number;
  endOffset: number;
}

/** The button expands in this scroll range, at whose end the whole water card is above it. */
export function getAddMealButtonExpansionRange({
  maxScrollOffset,
  scrollViewportHeight,
  waterIntakeY,
  waterIntakeHeight,
  contentBottomPadding,
}: ScrollMeasurements): ExpansionRange {
  'worklet';
  if (maxScrollOffset <= 0 || scrollViewportHeight <= 0 || waterIntakeHeight <= 0) {
    return { startOffset: 0, endOffset: 0 };
  }
  const offsetAtWater =
    waterIntakeY + waterIntakeHeight + contentBottomPadding - scrollViewportHeight;
  const endOffset = Math.min(Math.max(offsetAtWater, 0), maxScrollOffset);
  // Below the first screenful, the expansion starts when a third of the card is above the button.
  const startOffset =
    waterIntakeY <= scrollViewportHeight
      ? endOffset * ADD_MEAL_BUTTON_EXPANSION_START_PROGRESS
      : Math.max(0, endOffset - (waterIntakeHeight * 2) / 3);
  return { startOffset, endOffset };
}

const ADD_MEAL_BUTTON_SNAP_THRESHOLD = 0.5;

/** Returns the offset to scroll to if scrolling stopped within the range. */
export function getSnapOffset(
  offset: number,
  { startOffset, endOffset }: ExpansionRange,
): number | undefined {
  if (offset <= startOffset || offset >= endOffset) return undefined;
  const progress = (offset - startOffset) / (endOffset - startOffset);
  return progress < ADD_MEAL_BUTTON_SNAP_THRESHOLD ? startOffset : endOffset;
}
