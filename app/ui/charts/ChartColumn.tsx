import { Pressable, StyleSheet } from 'react-native';
import { useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { AxisLabel } from './AxisLabel';
import { LABELS_HEIGHT, PLOT_HEIGHT, TOP_PADDING } from './chartLayout';
import { type ChartPoint } from './types';

interface ChartColumnProps {
  point: ChartPoint;
  width: number;
  description: string;
  isPressable: boolean;
  isTabStop: boolean;
  onPress: () => void;
}

export function ChartColumn({
  point,
  width,
  description,
  isPressable,
  isTabStop,
  onPress,
}: ChartColumnProps) {
  const colors = useTheme();
  const joinLabel = useJoinLabel();

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={joinLabel(point.date, description)}
      // The chart is a toolbar, whose current item is its tab stop.
      aria-current={isTabStop}
      aria-hidden={!isPressable}
      disabled={!isPressable}
      onPress={onPress}
      style={[styles.column, { width }]}
    >
      <AxisLabel
        style={[styles.label, { color: point.isCurrent ? colors.text : colors.textSecondary }]}
      >
        {point.label}
      </AxisLabel>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: { height: TOP_PADDING + PLOT_HEIGHT + LABELS_HEIGHT, justifyContent: 'flex-end' },
  label: {
    height: LABELS_HEIGHT,
    paddingTop: 8,
    textAlign: 'center',
  },
});
