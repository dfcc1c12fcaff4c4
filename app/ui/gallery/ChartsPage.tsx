import dayjs from 'dayjs';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  BarChart,
  type ChartHandle,
  ChartLegend,
  ChartEmptyState,
  LegendDot,
  LineChart,
  useChartDays,
} from '@/app/ui/charts';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { GallerySection } from './GallerySection';

const MONTHS = 120;

const months = Array.from({ length: MONTHS }, (_, index) => {
  const month = dayjs('2017-01-01').add(index, 'month');
  return {
    key: month.format('YYYY-MM'),
    label: month.format('MMM'),
    date: month.format('MMM, YYYY'),
    value: index % 11 === 5 ? undefined : Math.round(800 + 60 * Math.sin(index / 4)) / 10,
  };
});

export function ChartsPage() {
  const colors = useTheme();
  const line = useRef<ChartHandle>(null);
  const bars = useRef<ChartHandle>(null);
  const days = useChartDays().map((key, index) => ({
    key,
    label: dayjs(key).format('DD.MM'),
    date: dayjs(key).format('DD MMM, ddd'),
    isCurrent: dayjs(key).isSame(dayjs(), 'day'),
    isStriped: index % 7 > 4,
    value: (index * 700) % 3100,
  }));

  return (
    <View
      style={styles.page}
      onStartShouldSetResponderCapture={() => {
        line.current?.hideTooltip();
        bars.current?.hideTooltip();
        return false;
      }}
    >
      <GallerySection title="LineChart of ten years">
        <LineChart
          ref={line}
          points={months}
          scale={{ bottom: 68, top: 90, step: 4.4 }}
          goal={75}
          color={colors.accent}
          getValueLabel={({ value }) => `${value} kg`}
          tooltipWidth={115}
          renderTooltip={({ value }) => (
            <Text style={[Typography.Rounded20Semibold, { color: colors.text }]}>{value} kg</Text>
          )}
        />
        <ChartLegend
          marks={{
            'Your Weight': <LegendDot color={colors.accent} />,
            Goal: <Icons.px16.GoalChartLegend />,
          }}
        />
      </GallerySection>
      <GallerySection title="BarChart of four weeks">
        <BarChart
          ref={bars}
          points={days}
          scale={{ bottom: 0, top: 3600, step: 600 }}
          goal={2500}
          hasWeekLines
          color={colors.water}
          getValueLabel={({ value }) => `${value} ml`}
          tooltipWidth={115}
          renderTooltip={({ value }) => (
            <Text style={[Typography.Rounded20Semibold, { color: colors.text }]}>{value} ml</Text>
          )}
        />
      </GallerySection>
      <GallerySection title="Chart with an empty state">
        <BarChart
          points={days.map(day => ({ ...day, value: undefined }))}
          scale={{ bottom: 0, top: 3000, step: 600 }}
          color={colors.water}
          getValueLabel={() => ''}
          tooltipWidth={115}
          renderTooltip={() => null}
          emptyState={
            <ChartEmptyState
              title="Your stats will show up here"
              description="Track your first meal"
            />
          }
        />
      </GallerySection>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 24, marginHorizontal: -16 } });
