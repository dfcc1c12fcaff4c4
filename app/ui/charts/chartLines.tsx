import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useTheme, withAlpha } from '@/app/ui/theme';
import { AxisLabel } from './AxisLabel';
import {
  AXIS_WIDTH,
  END_PADDING,
  getGoalHeight,
  getHeight,
  getTicks,
  LABELS_HEIGHT,
  PLOT_HEIGHT,
  TOP_PADDING,
} from './chartLayout';
import { type ChartScale } from './types';

/** Grid lines with their values. Hidden from screen readers, which read the value of each point. */
export function GridLines({ scale }: { scale: ChartScale }) {
  const colors = useTheme();

  return getTicks(scale).map(({ value, label }) => (
    <View
      aria-hidden
      key={label}
      style={[styles.gridLine, { bottom: LABELS_HEIGHT + getHeight(value, scale) }]}
    >
      <View style={[styles.rule, { backgroundColor: colors.fill }]} />
      <AxisLabel style={[styles.label, { color: colors.text }]}>{label}</AxisLabel>
    </View>
  ));
}

interface GoalLineProps {
  goal: number;
  scale: ChartScale;
  width: number;
}

export function GoalLine({ goal, scale, width }: GoalLineProps) {
  const colors = useTheme();

  return (
    <View style={[styles.goal, { bottom: LABELS_HEIGHT + getGoalHeight(goal, scale) }]}>
      <Svg aria-hidden width={width} height={1}>
        <Line x2={width} y1={0.5} y2={0.5} stroke={colors.danger} strokeDasharray="4 5" />
      </Svg>
    </View>
  );
}

export function WeekLine() {
  const colors = useTheme();
  return <View style={[styles.week, { backgroundColor: withAlpha(colors.dark, 0.36) }]} />;
}

const styles = StyleSheet.create({
  gridLine: { position: 'absolute', start: 0, end: 0, height: 1 },
  rule: { height: 1, marginStart: AXIS_WIDTH, marginEnd: END_PADDING },
  label: { position: 'absolute', start: 16, top: -7 },
  goal: { position: 'absolute', start: AXIS_WIDTH, pointerEvents: 'none' },
  week: { position: 'absolute', start: 0, top: TOP_PADDING, width: 1, height: PLOT_HEIGHT },
});
