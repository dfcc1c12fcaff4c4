import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChartColumn } from './ChartColumn';
import { SEGMENT_LENGTH } from './chartLayout';
import { WeekLine } from './chartLines';
import { type ChartPoint, type SegmentData } from './types';

interface ChartSegmentProps<Point extends ChartPoint> {
  points: Point[];
  firstIndex: number;
  pointSpacing: number;
  hasWeekLine: boolean;
  isPressable: boolean;
  latestKey?: string;
  selectedKey?: string;
  renderSegment: (segment: SegmentData<Point>, selectedKey?: string) => ReactNode;
  getValueLabel: (point: Point) => string;
  onSelect: (point: Point, index: number) => void;
}

function ChartSegmentView<Point extends ChartPoint>({
  points,
  firstIndex,
  pointSpacing,
  hasWeekLine,
  isPressable,
  latestKey,
  selectedKey,
  renderSegment,
  getValueLabel,
  onSelect,
}: ChartSegmentProps<Point>) {
  const segmentPoints = points.slice(firstIndex, firstIndex + SEGMENT_LENGTH);

  return (
    <View style={[styles.segment, { start: firstIndex * pointSpacing }]}>
      {renderSegment({ points: segmentPoints, firstIndex, pointSpacing }, selectedKey)}
      {segmentPoints.map((point, index) => (
        <ChartColumn
          key={point.key}
          point={point}
          width={pointSpacing}
          description={getValueLabel(point)}
          isPressable={isPressable && point.value !== undefined}
          isTabStop={point.key === latestKey}
          onPress={() => onSelect(point, firstIndex + index)}
        />
      ))}
      {hasWeekLine && <WeekLine />}
    </View>
  );
}

/** Memoized: scrolling renders only the segments that come into range. */
export const ChartSegment = memo(ChartSegmentView) as typeof ChartSegmentView;

const styles = StyleSheet.create({
  segment: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row' },
});
