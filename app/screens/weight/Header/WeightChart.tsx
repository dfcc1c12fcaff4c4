import { type Ref } from 'react';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type ChartHandle, useChartDays } from '@/app/ui/charts';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { WeightLineChart } from './WeightLineChart';

/** Daily weights of the last four weeks. */
export function WeightChart({ ref, titleId }: { ref: Ref<ChartHandle>; titleId: string }) {
  const formatDate = useFormatDate();
  const today = useTodayDate();
  const entries = useAppSelector(Selectors.Weights.selectEntities);
  const points = useChartDays().map(day => ({
    key: day,
    kilograms: entries[day]?.value,
    label: formatDate(day, 'DD.MM'),
    date: formatDate(day, 'DD MMM'),
    isCurrent: day === today,
  }));

  return (
    <WeightLineChart ref={ref} titleId={titleId} points={points} hasWeekLines tooltipWidth={97} />
  );
}
