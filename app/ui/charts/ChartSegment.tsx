import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChartColumn } from './ChartColumn';
import { TILE_LENGTH } from './chartLayout';
import { WeekLine } from './lines';
import { type ChartPoint, type SegmentData } from './types';

interface ChartSegmentProps<Point extends ChartPoint> {
  points: Point[];
  /** Index of the segment's first point in `points`. */
  first: number;
  pitch: number;
  hasWeekLine: boolean;
  isPressable: boolean;
  latestKey?: string;
  selectedKey?: string;
  draw: (tile: SegmentData<Point>, selectedKey?: string) => ReactNode;
  describe: (point: Point) => string;
  onSelect: (point: Point, index: number) => void;
}

function ChartTileView<Point extends ChartPoint>({
  points,
  first,
  pitch: pointSpacing,
  hasWeekLine,
  isPressable,
  latestKey,
  selectedKey,
  draw,
  describe,
  onSelect,
}: ChartSegmentProps<Point>) {
  const own = points.slice(first, first + TILE_LENGTH);

  return (
    <View style={[styles.tile, { start: first * pointSpacing }]}>
      {draw({ points: own, first, pointSpacing }, selectedKey)}
      {own.map((point, index) => (
        <ChartColumn
          key={point.key}
          point={point}
          width={pointSpacing}
          description={describe(point)}
          isPressable={isPressable && point.value !== undefined}
          isLatest={point.key === latestKey}
          onPress={() => onSelect(point, first + index)}
        />
      ))}
      {hasWeekLine && <WeekLine />}
    </View>
  );
}

/** Memoized: scrolling renders only the segments that come into range. */
export const ChartSegment = memo(ChartTileView) as typeof ChartTileView;

const styles = StyleSheet.create({
  tile: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row' },
});
