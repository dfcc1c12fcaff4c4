import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { type ChartScale } from './types';

export const AXIS_WIDTH = 52;
export const END_PADDING = 16;
export const PLOT_HEIGHT = 201;
/** Space for the half of a label or dot that extends above the top grid line. */
export const TOP_PADDING = 8;
export const LABELS_HEIGHT = 24;
/** Points per segment, and visible at once: a week in daily charts. */
export const SEGMENT_LENGTH = 7;

const TOOLTIP_MARGIN = 4;
/** Goals outside the scale are shown this far beyond its edge. */
const GOAL_OVERHANG = 6;

/** Index of the first visible point: the current one is at the end of the viewport. */
export function getInitialIndex(points: readonly { isCurrent?: boolean }[]): number {
  const current = points.findIndex(({ isCurrent }) => isCurrent);
  const end = current < 0 ? points.length : current + 1;
  return Math.max(end - SEGMENT_LENGTH, 0);
}

export const getHeight = (value: number, { bottom, top }: ChartScale): number =>
  ((value - bottom) / (top - bottom)) * PLOT_HEIGHT;

export const getGoalHeight = (goal: number, scale: ChartScale): number =>
  Math.min(Math.max(getHeight(goal, scale), -GOAL_OVERHANG), PLOT_HEIGHT + GOAL_OVERHANG);

/** Values and labels of the grid lines, from the bottom up, with equal numbers of decimals. */
export function getTicks({ bottom, top, step }: ChartScale): { value: number; label: string }[] {
  // `0.001` compensates for rounding errors of decimal steps.
  const count = Math.floor((top - bottom) / step + 0.001) + 1;
  const values = Array.from({ length: count }, (_, index) => bottom + index * step);
  const areIntegers = values.every(value => Math.abs(value - Math.round(value)) < 0.05);
  const format = (value: number) =>
    areIntegers ? numberToStringWithSpaces(Math.round(value)) : value.toFixed(1);
  return values.map(value => ({ value, label: format(value) }));
}

/** Centres the tooltip on its point, within the chart's edges. */
export const getTooltipStart = (center: number, tooltipWidth: number, chartWidth: number) =>
  Math.max(
    TOOLTIP_MARGIN,
    Math.min(center - tooltipWidth / 2, chartWidth - tooltipWidth - TOOLTIP_MARGIN),
  );
