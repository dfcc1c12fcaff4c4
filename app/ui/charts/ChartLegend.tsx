import { type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

interface ChartLegendProps {
  /** Marker of each series, keyed by its label. */
  marks: Record<string, ReactNode>;
}

export function ChartLegend({ marks }: ChartLegendProps) {
  const colors = useTheme();

  return (
    <View style={styles.legend}>
      {Object.entries(marks).map(([text, mark]) => (
        <View key={text} style={styles.item}>
          {mark}
          <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

export const LegendDot = ({ color }: { color: string }) => (
  <View style={[styles.dot, { backgroundColor: color }]} />
);

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 20,
    rowGap: 4,
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: Typography.Caption12Medium,
  dot: { width: 10, height: 10, borderRadius: 5 },
});
