import { type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

interface ChartTooltipProps {
  date: string;
  width: number;
  /** Distance from the start edge of the chart. */
  start: number;
  bottom: number;
  children: ReactNode;
}

export function ChartTooltip({ date, width, start, bottom, children }: ChartTooltipProps) {
  const colors = useTheme();
  const layout = { width, start, bottom, backgroundColor: colors.card };

  return (
    <Animated.View
      entering={FadeInUp}
      exiting={FadeOutUp}
      style={[
        styles.card,
        layout,
        {
          boxShadow: `0 4px 24px ${withAlpha(colors.shadow, 0.12)}, 0 0 1px ${withAlpha(colors.shadow, 0.24)}`,
        },
      ]}
    >
      <Text style={[styles.date, { color: colors.textSecondary }]}>{date}</Text>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', padding: 12, borderRadius: 20, pointerEvents: 'none' },
  date: Typography.Caption11CapsSemibold,
});
