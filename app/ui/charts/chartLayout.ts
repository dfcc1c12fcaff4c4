import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { type ChartScale } from './types';

export const AXIS_WIDTH = 52;
export const END_ROOM = 16;
export const PLOT_HEIGHT = 201;
/** For what reaches over the topmost rule: half of its label, half of a dot. */
export const TOP_ROOM = 8;
/** The row of labels under the plot. */
export const LABELS_HEIGHT = 24;
/** As many points as are in view at once: a week, in charts of days. */
export const TILE_LENGTH = 7;

const TOOLTIP_MARGIN = 4;
/** A goal beyond the scale stands just outside it. */
const GOAL_OVERHANG = 6;

/** Where a chart opens: its first points, or as many as end with the present one. */
export function getInitialIndex(points: readonly { isCurrent?: boolean }[]): number {
  const current = points.findIndex(({ isCurrent }) => isCurrent);
  const end = current < 0 ? points.length : current + 1;
  return Math.max(end - TILE_LENGTH, 0);
}

export const getHeight = (value: number, { bottom, top }: ChartScale): number =>
  ((value - bottom) / (top - bottom)) * PLOT_HEIGHT;

export const getGoalHeight = (goal: number, scale: ChartScale): number =>
  Math.min(Math.max(getHeight(goal, scale), -GOAL_OVERHANG), PLOT_HEIGHT + GOAL_OVERHANG);

/** The values that have a rule, from the bottom up, with as many decimals as they all need. */
export function getTicks({ bottom, top, step }: ChartScale): { value: number; label: string }[] {
  const count = Math.floor((top - bottom) / step + 0.001) + 1;
  const values = Array.from({ length: count }, (_, index) => bottom + index * step);
  const isWhole = values.every(value => Math.abs(value - Math.round(value)) < 0.05);
  const write = (value: number) =>
    isWhole ? numberToStringWithSpaces(Math.round(value)) : value.toFixed(1);
  return values.map(value => ({ value, label: write(value) }));
}

/** Centres the tooltip on its point as far as the chart's edges allow. */
export const getTooltipStart = (center: number, tooltipWidth: number, chartWidth: number) =>
  Math.max(
    TOOLTIP_MARGIN,
    Math.min(center - tooltipWidth / 2, chartWidth - tooltipWidth - TOOLTIP_MARGIN),
  );
