import { type ReactNode, startTransition, useImperativeHandle, useRef, useState } from 'react';
import {
  type LayoutRectangle,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { useFontScale } from '@/app/ui/text';
import {
  AXIS_WIDTH,
  END_PADDING,
  getHeight,
  getInitialIndex,
  getTooltipStart,
  LABELS_HEIGHT,
  PLOT_HEIGHT,
  SEGMENT_LENGTH,
  TOP_PADDING,
} from './chartLayout';
import { ChartSegment } from './ChartSegment';
import { ChartTooltip } from './ChartTooltip';
import { GoalLine, GridLines } from './chartLines';
import { type ChartPoint, type ChartProps, type SegmentData } from './types';
import { getScrollOffset, useInitialScroll } from './useInitialScroll';

interface ScrollableChartProps<Point extends ChartPoint> extends Omit<ChartProps<Point>, 'color'> {
  /** Distance between a point and its tooltip. */
  tooltipGap: number;
  renderSegment: (segment: SegmentData<Point>, selectedKey?: string) => ReactNode;
}

/** A tooltip of twice the width still fits on a narrow phone. */
const MAX_TOOLTIP_SCALE = 2;

interface Tooltip<Point> {
  point: Point;
  /** Scroll offset when the tooltip opened. */
  scrollOffset: number;
  start: number;
  bottom: number;
}

/** Scrollable plot with grid lines and tooltips. Renders only the segments near the viewport. */
export function ScrollableChart<Point extends ChartPoint>({
  ref,
  points,
  scale,
  goal,
  hasWeekLines = false,
  getValueLabel,
  renderTooltip,
  titleId,
  tooltipWidth: baseTooltipWidth,
  tooltipGap,
  emptyState,
  renderSegment,
  style,
}: ScrollableChartProps<Point>) {
  const [width, setWidth] = useState(SCREEN_WIDTH);
  const tooltipWidth = baseTooltipWidth * Math.min(Math.max(useFontScale(), 1), MAX_TOOLTIP_SCALE);
  const plotWidth = width - AXIS_WIDTH - END_PADDING;
  const pointSpacing = plotWidth / SEGMENT_LENGTH;
  const contentWidth = points.length * pointSpacing;

  const latestKey = points.findLast(({ value }) => value !== undefined)?.key;

  const initialOffset = getInitialIndex(points) * pointSpacing;
  const { ref: scrollView, onContentSizeChange } = useInitialScroll(
    initialOffset,
    contentWidth - plotWidth,
  );
  const scrollOffset = useRef<number>(undefined);
  const lastSegment = Math.ceil(points.length / SEGMENT_LENGTH) - 1;
  // Starts at the last segment.
  const [visibleSegment, setVisibleSegment] = useState(Infinity);
  const middleSegment = Math.min(visibleSegment, lastSegment);
  const segments = [-2, -1, 0, 1, 2]
    .map(step => middleSegment + step)
    .filter(segment => segment >= 0 && segment <= lastSegment);

  const [tooltip, setTooltip] = useState<Tooltip<Point>>();
  const hideTooltip = () => setTooltip(undefined);
  useImperativeHandle(ref, () => ({ hideTooltip }));

  // Screens hidden below another one report a width of 0.
  const updateWidth = (layout: LayoutRectangle) => layout.width > 0 && setWidth(layout.width);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    scrollOffset.current = getScrollOffset(nativeEvent);
    // Mouse wheels scroll without a touch that would close the tooltip.
    if (tooltip && Math.abs(scrollOffset.current - tooltip.scrollOffset) > pointSpacing / 2)
      hideTooltip();
    const middle = scrollOffset.current + plotWidth / 2;
    const segment = Math.max(0, Math.floor(middle / (SEGMENT_LENGTH * pointSpacing)));
    // Low priority: the neighbouring segments are already rendered.
    startTransition(() => setVisibleSegment(segment));
  }

  function select(point: Point, index: number) {
    Haptics.tap();
    const offset = scrollOffset.current ?? initialOffset;
    const center = (index + 0.5) * pointSpacing - offset;
    setTooltip({
      point,
      scrollOffset: offset,
      start: getTooltipStart(AXIS_WIDTH + center, tooltipWidth, width),
      bottom: LABELS_HEIGHT + getHeight(point.value ?? scale.bottom, scale) + tooltipGap,
    });
  }

  return (
    <View
      onLayout={({ nativeEvent }) => updateWidth(nativeEvent.layout)}
      style={[styles.frame, style]}
    >
      <GridLines scale={scale} />
      <ScrollView
        ref={scrollView}
        horizontal
        // The Tab key focuses the latest point, the arrow keys move between points.
        tabIndex={-1}
        scrollEnabled={!emptyState}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onContentSizeChange={onContentSizeChange}
        style={styles.scrollView}
      >
        <View role="toolbar" aria-labelledby={titleId} style={{ width: contentWidth }}>
          {segments.map(segment => (
            <ChartSegment
              key={segment}
              points={points}
              firstIndex={segment * SEGMENT_LENGTH}
              pointSpacing={pointSpacing}
              hasWeekLine={hasWeekLines && segment > 0}
              isPressable={!emptyState}
              latestKey={latestKey}
              selectedKey={tooltip?.point.key}
              renderSegment={renderSegment}
              getValueLabel={getValueLabel}
              onSelect={select}
            />
          ))}
        </View>
      </ScrollView>
      {goal !== undefined && <GoalLine goal={goal} scale={scale} width={plotWidth} />}
      {emptyState}
      {tooltip && (
        <ChartTooltip
          key={tooltip.point.key}
          date={tooltip.point.date}
          width={tooltipWidth}
          start={tooltip.start}
          bottom={tooltip.bottom}
        >
          {renderTooltip(tooltip.point)}
        </ChartTooltip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { height: TOP_PADDING + PLOT_HEIGHT + LABELS_HEIGHT, zIndex: 1 },
  scrollView: { marginStart: AXIS_WIDTH, marginEnd: END_PADDING },
});
