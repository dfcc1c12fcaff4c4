import { type Ref, useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsWeightAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type WeightEntry } from '@/app/state/body/types';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type ChartHandle } from '@/app/ui/charts';
import { SegmentedControl } from '@/app/ui/fields';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Typography, useTheme } from '@/app/ui/theme';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { AutoSizeText } from '@/app/ui/text';
import { WeightHistoryColumns } from '../WeightHistoryColumns';
import { TEXT_OFFSET } from '../WeightItem';
import { WeightChart } from './WeightChart';
import { WeightMonthlyChart } from './WeightMonthlyChart';
import { WeightWidget } from './WeightWidget';

interface WeightListHeaderProps {
  ref: Ref<ChartHandle>;
  /** Newest first. */
  weights: WeightEntry[];
}

const MODES = ['days', 'months'] as const;

export function WeightListHeader({ ref, weights }: WeightListHeaderProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const titleId = useId();
  const [mode, setMode] = useState<(typeof MODES)[number]>('days');
  const { isMetric, weight } = useAppSelector(Selectors.UserProperties.getState);
  const today = useTodayDate();
  const current = useAppSelector(state => Selectors.Weights.selectCurrentWeight(state, today));
  const initialWeight = weight ?? weights.at(-1)?.value ?? 0;
  const columnStyle = { ...Typography.Footnote13Medium, color: colors.textSecondary };
  const Chart = mode === 'days' ? WeightChart : WeightMonthlyChart;

  function selectMode(index: number) {
    const value = MODES[index] ?? 'days';
    Haptics.tap();
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.openChart, { value });
    setMode(value);
  }

  return (
    <View style={styles.header}>
      <View style={styles.inset}>
        <WeightWidget
          isMetric={isMetric}
          currentWeight={current?.value ?? initialWeight}
          initialWeight={initialWeight}
        />
        <AutoSizeText
          id={titleId}
          accessibilityRole="header"
          style={[styles.title, { color: colors.text }]}
        >
          {t('weightProgress')}{' '}
          <Text style={{ color: colors.textSecondary }}>({WeightUtils.getUnit(t, isMetric)})</Text>
        </AutoSizeText>
        <SegmentedControl items={MODES.map(key => t(key))} onSelectionChange={selectMode} />
      </View>
      <Chart ref={ref} titleId={titleId} />
      <View style={styles.inset}>
        <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {t('history')}
        </Text>
        {weights.length > 0 && (
          <View style={styles.columns}>
            <WeightHistoryColumns
              weight={t('weight')}
              change={t('change')}
              date={t('date')}
              styles={{ weight: columnStyle, change: columnStyle, date: columnStyle }}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 16 },
  inset: { paddingHorizontal: 16 },
  title: { ...Typography.Title20Semibold, marginTop: 20, marginBottom: 12 },
  columns: { flexDirection: 'row', paddingStart: TEXT_OFFSET, paddingBottom: 4 },
});
