import { type ReactNode, type Ref, useId } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import {
  BarChart,
  type BarPoint,
  type ChartHandle,
  ChartLegend,
  useChartDays,
} from '@/app/ui/charts';
import { Icons } from '@/app/ui/icons';
import { hyphenate } from '@/app/ui/text/hyphenate';
import { Typography, useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { type DailyAxis, getDailyScale } from './getDailyScale';

interface DailyChartProps {
  ref?: Ref<ChartHandle>;
  title: string;
  unit: string;
  color: string;
  getValue: (day: string) => number;
  axis: DailyAxis;
  /** Converts stored values to the displayed unit. */
  toUnit?: (value: number) => number;
  goal?: { value: number; title: string };
  tooltipDateFormat?: string;
  getValueLabel: (point: BarPoint) => string;
  renderTooltip: (point: BarPoint) => ReactNode;
  tooltipWidth?: number;
  emptyState?: ReactNode;
}

/** A bar chart of four weeks. Cheat meal days are striped. */
export function DailyChart({
  title,
  unit,
  color,
  getValue,
  axis,
  toUnit = value => value,
  goal,
  tooltipDateFormat = 'DD MMM, ddd',
  tooltipWidth = 115,
  ...chart
}: DailyChartProps) {
  const { t } = useTranslation();
  const titleId = useId();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const today = useTodayDate();
  const userProperties = useAppSelector(Selectors.UserProperties.getState);
  const days = useChartDays();
  const { bottom, top, step } = getDailyScale(days.map(getValue), axis);
  const points = days.map(day => ({
    key: day,
    // No value for future days, so that screen readers skip them.
    value: day > today && !getValue(day) ? undefined : toUnit(getValue(day)),
    label: formatDate(day, 'DD.MM'),
    date: formatDate(day, tooltipDateFormat),
    isCurrent: day === today,
    isStriped: Selectors.Global.selectIsCheatMealDay({ userProperties }, day),
  }));

  return (
    <View style={styles.block}>
      <Text
        id={titleId}
        accessibilityRole="header"
        // The visible text contains soft hyphens.
        accessibilityLabel={`${title} ${unit}`}
        android_hyphenationFrequency="normal"
        style={[styles.title, { color: colors.text }]}
      >
        {hyphenate(title)} <Text style={{ color: colors.textSecondary }}>{unit}</Text>
      </Text>
      <BarChart
        {...chart}
        titleId={titleId}
        points={points}
        scale={{ bottom, top: toUnit(top), step: toUnit(step) }}
        goal={goal && toUnit(goal.value)}
        hasWeekLines
        color={color}
        tooltipWidth={tooltipWidth}
      />
      <ChartLegend
        marks={{
          [t('weekdays')]: <Icons.px16.WeekdayChartLegend fill={color} />,
          [t('cheatMeal')]: <Icons.px16.CheatMealChartLegend fill={color} />,
          ...(goal && { [goal.title]: <Icons.px16.GoalChartLegend /> }),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  title: { ...Typography.Title20Semibold, paddingHorizontal: 16 },
});
