import { type ReactNode, type Ref } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

export interface ChartPoint {
  /** Names the point among its neighbours, as the day does. */
  key: string;
  /** Points without a value stay empty, and can't be pressed. */
  value?: number;
  /** Stands under the point. */
  label: string;
  /** Today, or the present month: its label is dark, and the chart opens with it at the end. */
  isCurrent?: boolean;
  /** Heads the tooltip. */
  date: string;
}

/** Rules and their labels stand at each step from the bottom to the top. */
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
  /** Oldest first. */
  points: Point[];
  scale: ChartScale;
  /** Of the line or the bars. */
  color: string;
  /** Where the dashed line stands. */
  goal?: number;
  /** For points that are days, and begin with a week. */
  hasWeekLines?: boolean;
  /** The `id` of the text that names the chart. */
  titleId?: string;
  /** The point's value in words, for screen readers. */
  getValueLabel: (point: Point) => string;
  /** What the tooltip shows below the date. */
  renderTooltip: (point: Point) => ReactNode;
  tooltipWidth: number;
  /** Covers a chart that has nothing to show yet: a `ChartEmptyState`. */
  emptyState?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Neighbouring points, drawn together. */
export interface SegmentData<Point extends ChartPoint> {
  points: Point[];
  /** The place of the tile's first point among all. */
  first: number;
  /** From point to point. */
  pointSpacing: number;
}
