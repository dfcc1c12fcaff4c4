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
  END_ROOM,
  getHeight,
  getInitialIndex,
  getTooltipStart,
  LABELS_HEIGHT,
  PLOT_HEIGHT,
  TILE_LENGTH,
  TOP_ROOM,
} from './chartLayout';
import { ChartSegment } from './ChartSegment';
import { ChartTooltip } from './ChartTooltip';
import { GoalLine, GridLines } from './lines';
import { type ChartPoint, type ChartProps, type SegmentData } from './types';
import { getScrollOffset, useInitialScroll } from './useInitialScroll';

interface ScrollableChartProps<Point extends ChartPoint> extends Omit<ChartProps<Point>, 'color'> {
  /** Distance between a point and its tooltip. */
  tooltipGap: number;
  renderSegment: (tile: SegmentData<Point>, selectedKey?: string) => ReactNode;
}

/** A tooltip of twice the width still fits on a narrow phone. */
const LARGEST_SCALE = 2;

interface Tooltip<Point> {
  point: Point;
  /** Scroll offset when the tooltip opened. */
  scrolled: number;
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
  tooltipWidth: usualWidth,
  tooltipGap,
  emptyState,
  renderSegment,
  style,
}: ScrollableChartProps<Point>) {
  const [width, setWidth] = useState(SCREEN_WIDTH);
  const tooltipWidth = usualWidth * Math.min(Math.max(useFontScale(), 1), LARGEST_SCALE);
  const plotWidth = width - AXIS_WIDTH - END_ROOM;
  const pitch = plotWidth / TILE_LENGTH;
  const contentWidth = points.length * pitch;

  const latest = points.findLast(({ value }) => value !== undefined)?.key;

  const opening = getInitialIndex(points) * pitch;
  const { ref: row, onContentSizeChange } = useInitialScroll(opening, contentWidth - plotWidth);
  const scrolled = useRef<number>(undefined);
  const lastTile = Math.ceil(points.length / TILE_LENGTH) - 1;
  const [tileInView, setTileInView] = useState(Infinity);
  const middleTile = Math.min(tileInView, lastTile);
  const tiles = [-2, -1, 0, 1, 2]
    .map(step => middleTile + step)
    .filter(tile => tile >= 0 && tile <= lastTile);

  const [tooltip, setTooltip] = useState<Tooltip<Point>>();
  const hideTooltip = () => setTooltip(undefined);
  useImperativeHandle(ref, () => ({ hideTooltip }));

  // Screens hidden below another one report a width of 0.
  const measure = (layout: LayoutRectangle) => layout.width > 0 && setWidth(layout.width);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    scrolled.current = getScrollOffset(nativeEvent);
    // Mouse wheels scroll without a touch that would close the tooltip.
    if (tooltip && Math.abs(scrolled.current - tooltip.scrolled) > pitch / 2) hideTooltip();
    const middle = scrolled.current + plotWidth / 2;
    const tile = Math.max(0, Math.floor(middle / (TILE_LENGTH * pitch)));
    // Low priority: the neighbouring segments are already rendered.
    startTransition(() => setTileInView(tile));
  }

  function select(point: Point, index: number) {
    Haptics.tap();
    const offset = scrolled.current ?? opening;
    const center = (index + 0.5) * pitch - offset;
    setTooltip({
      point,
      scrolled: offset,
      start: getTooltipStart(AXIS_WIDTH + center, tooltipWidth, width),
      bottom: LABELS_HEIGHT + getHeight(point.value ?? scale.bottom, scale) + tooltipGap,
    });
  }

  return (
    <View onLayout={({ nativeEvent }) => measure(nativeEvent.layout)} style={[styles.frame, style]}>
      <GridLines scale={scale} />
      <ScrollView
        ref={row}
        horizontal
        // The Tab key focuses the latest point, the arrow keys move between points.
        tabIndex={-1}
        scrollEnabled={!emptyState}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
        onContentSizeChange={onContentSizeChange}
        style={styles.row}
      >
        <View role="toolbar" aria-labelledby={titleId} style={{ width: contentWidth }}>
          {tiles.map(tile => (
            <ChartSegment
              key={tile}
              points={points}
              first={tile * TILE_LENGTH}
              pitch={pitch}
              hasWeekLine={hasWeekLines && tile > 0}
              isPressable={!emptyState}
              latestKey={latest}
              selectedKey={tooltip?.point.key}
              draw={renderSegment}
              describe={getValueLabel}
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
  frame: { height: TOP_ROOM + PLOT_HEIGHT + LABELS_HEIGHT, zIndex: 1 },
  row: { marginStart: AXIS_WIDTH, marginEnd: END_ROOM },
});
