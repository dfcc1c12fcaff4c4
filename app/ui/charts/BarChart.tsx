import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { withAlpha } from '@/app/ui/theme';
import { getHeight, LABELS_HEIGHT } from './chartLayout';
import { ScrollableChart } from './ScrollableChart';
import { type ChartPoint, type ChartProps, type SegmentData } from './types';

export interface BarPoint extends ChartPoint {
  isStriped?: boolean;
}

const GAP = 6;
const TOOLTIP_GAP = 6;
const RADIUS = 12;
const SELECTED_ALPHA = 0.48;

function getStripesPath(width: number, height: number) {
  const [stripeHeight, spacing, descent] = [9, 19, (22 / 38) * width];
  // Stripes descend to the right, so the first one starts above the bar to cover its corner.
  const firstTop = -28;
  const tops = Array.from(
    { length: Math.ceil((height - firstTop) / spacing) },
    (_, index) => firstTop + index * spacing,
  );
  return tops
    .map(top => `M0 ${top}L${width} ${top + descent}v${stripeHeight}L0 ${top + stripeHeight}Z`)
    .join('');
}

interface BarProps {
  color: string;
  start: number;
  width: number;
  height: number;
  isStriped?: boolean;
}

const Bar = ({ color, start, width, height, isStriped }: BarProps) => (
  <View style={[styles.bar, { start, width, height, backgroundColor: color }]}>
    {isStriped && (
      <Svg aria-hidden width={width} height={height}>
        <Path d={getStripesPath(width, height)} fill="#FFFFFF" fillOpacity={0.24} />
      </Svg>
    )}
  </View>
);

/** Bar chart. The selected bar is dimmed while its tooltip is open. */
export function BarChart<Point extends BarPoint>({ color, ...props }: ChartProps<Point>) {
  const { scale } = props;

  const renderSegment = ({ points, pointSpacing }: SegmentData<Point>, selectedKey?: string) =>
    points.map(
      ({ key, value, isStriped }, index) =>
        !!value && (
          <Bar
            key={key}
            color={key === selectedKey ? withAlpha(color, SELECTED_ALPHA) : color}
            start={index * pointSpacing + GAP / 2}
            width={pointSpacing - GAP}
            height={getHeight(value, scale)}
            isStriped={isStriped}
          />
        ),
    );

  return <ScrollableChart {...props} tooltipGap={TOOLTIP_GAP} renderSegment={renderSegment} />;
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: LABELS_HEIGHT,
    borderRadius: RADIUS,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
