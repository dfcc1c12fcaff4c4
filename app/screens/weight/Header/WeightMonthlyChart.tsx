import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type ChartHandle } from '@/app/ui/charts';
import { Typography, useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { getChartMonths } from './chartMonths';
import { WeightLineChart } from './WeightLineChart';

/** The average weight of each month since the first entry. */
export function WeightMonthlyChart({ ref, titleId }: { ref: Ref<ChartHandle>; titleId: string }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const today = useTodayDate();
  const averages = useAppSelector(Selectors.Weights.selectMonthlyAverageWeights);
  const averageByMonth = new Map(averages.map(({ date, averageWeight }) => [date, averageWeight]));
  const points = getChartMonths(averages.at(-1)?.date, today).map(month => ({
    key: month,
    kilograms: averageByMonth.get(month),
    label: formatDate(month, 'MMM'),
    date: formatDate(month, 'MMM, YYYY'),
    isCurrent: today.startsWith(month),
  }));

  return (
    <WeightLineChart
      ref={ref}
      titleId={titleId}
      points={points}
      tooltipWidth={115}
      caption={
        <Text style={[styles.caption, { color: colors.textSecondary }]}>{t('average')}</Text>
      }
    />
  );
}

const styles = StyleSheet.create({
  caption: { ...Typography.Footnote13Medium, textTransform: 'capitalize' },
});
