import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { getHeight, PLOT_HEIGHT, TOP_PADDING } from './chartLayout';
import { ScrollableChart } from './ScrollableChart';
import { getCurvePath } from './curve';
import { type ChartPoint, type ChartProps, type SegmentData } from './types';

const DOT_RADIUS = 6;
const LINE_WIDTH = 3;
const TOOLTIP_GAP = 16;
const HEIGHT = TOP_PADDING + PLOT_HEIGHT + DOT_RADIUS;

/** Line chart. The curve skips points without a value. */
export function LineChart<Point extends ChartPoint>({ color, ...props }: ChartProps<Point>) {
  const { points, scale } = props;
  const isMirrored = useIsRightToLeft();

  function renderSegment({ firstIndex, points: segmentPoints, pointSpacing }: SegmentData<Point>) {
    const toCurvePoints = (dataPoints: Point[]) =>
      dataPoints.flatMap(({ value }, index) =>
        value === undefined
          ? []
          : [{ x: (index + 0.5) * pointSpacing, y: getHeight(value, scale) + DOT_RADIUS }],
      );
    const start = firstIndex * pointSpacing;
    const width = segmentPoints.length * pointSpacing;

    return (
      <Svg
        aria-hidden
        width={width}
        height={HEIGHT}
        pointerEvents="none"
        style={[styles.plot, isMirrored && styles.mirrored]}
      >
        <Path
          d={getCurvePath(toCurvePoints(points), start, start + width, HEIGHT)}
          fill="none"
          stroke={color}
          strokeWidth={LINE_WIDTH}
        />
        {toCurvePoints(segmentPoints).map(({ x, y }) => (
          <Circle key={x} cx={x} cy={HEIGHT - y} r={DOT_RADIUS} fill={color} />
        ))}
      </Svg>
    );
  }

  return <ScrollableChart {...props} tooltipGap={TOOLTIP_GAP} renderSegment={renderSegment} />;
}

const styles = StyleSheet.create({
  plot: { position: 'absolute' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
