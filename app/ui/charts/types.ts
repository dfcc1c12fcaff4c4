import { type ReactNode, type Ref } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

export interface ChartPoint {
  key: string;
  /** Points without a value can't be pressed. */
  value?: number;
  /** Axis label. */
  label: string;
  /** The current day or month. Its label is highlighted, and the chart scrolls to it. */
  isCurrent?: boolean;
  /** Title of the tooltip. */
  date: string;
}

/** Grid lines are shown at every `step` from `bottom` to `top`. */
export interface ChartScale {
  bottom: number;
  top: number;
  step: number;
}

export interface ChartHandle {
  hideTooltip: () => void;
}

export interface ChartProps<Point extends ChartPoint> {
  ref?: Ref<ChartHandle>;
  points: Point[];
  scale: ChartScale;
  color: string;
  /** Shown as a dashed line. */
  goal?: number;
  /** Marks the start of each week. Requires daily points that begin with a week. */
  hasWeekLines?: boolean;
  /** `id` of the chart's title, for `aria-labelledby`. */
  titleId?: string;
  /** Returns the accessibility label of a point's value. */
  getValueLabel: (point: Point) => string;
  /** Renders the tooltip's content below the date. */
  renderTooltip: (point: Point) => ReactNode;
  tooltipWidth: number;
  /** Covers a chart without data; use `ChartEmptyState`. */
  emptyState?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Neighbouring points that render together. */
export interface SegmentData<Point extends ChartPoint> {
  points: Point[];
  /** Index of the segment's first point among all points. */
  firstIndex: number;
  /** Horizontal distance between two points. */
  pointSpacing: number;
}
