import { useNavigation } from '@react-navigation/native';
import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type BarPoint, type ChartHandle, useChartDays } from '@/app/ui/charts';
import { Icons } from '@/app/ui/icons';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { Typography, useTheme } from '@/app/ui/theme';
import { DailyChart } from './DailyChart';
import { FirstRecordNotice } from './FirstRecordNotice';
import { TooltipValue } from './tooltip';

const AXIS = { minTop: 1800, topInterval: 600, step: 1000, maxTopForStep: 5000 };

/** Calories burned by activities and steps. */
export function DailyKcalBurnedChart({ ref }: { ref: Ref<ChartHandle> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const navigation = useNavigation();
  const days = useChartDays();
  const activities = useAppSelector(state =>
    Selectors.PhysicalActivities.selectChartData(state, days),
  );
  const steps = useAppSelector(state => Selectors.Steps.selectChartData(state, days));
  const isEmpty = useAppSelector(
    state =>
      Selectors.PhysicalActivities.selectTotal(state) + Selectors.Steps.selectTotal(state) === 0,
  );

  const formatPoint = ({ value = 0 }: BarPoint) =>
    `${numberToStringWithSpaces(Math.round(value))} ${t('kCalories')}`;

  return (
    <DailyChart
      ref={ref}
      title={t('statistics.activityCaloriesBurned')}
      unit={t('statistics.kcal')}
      color={colors.success}
      getValue={day => (activities[day]?.kcal ?? 0) + (steps[day]?.kcal ?? 0)}
      axis={AXIS}
      getValueLabel={formatPoint}
      renderTooltip={point => (
        <>
          <TooltipValue>{formatPoint(point)}</TooltipValue>
          <Text style={[styles.burned, { color: colors.textSecondary }]}>{t('burned')}</Text>
        </>
      )}
      emptyState={
        isEmpty && (
          <FirstRecordNotice
            description={t('statistics.trackActivityDescription')}
            Icon={Icons.px24.FigureRun}
            buttonTitle={t('statistics.trackActivity')}
            onPress={() => navigation.navigate(NavigatorScreens.AddActivity)}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  burned: Typography.Caption11CapsSemibold,
});
