import { type ReactNode, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { convertUnits } from '@/app/state/formulas/convertUnits';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import {
  type ChartHandle,
  ChartLegend,
  ChartEmptyState,
  type ChartPoint,
  LegendDot,
  LineChart,
} from '@/app/ui/charts';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { FitText } from '@/app/ui/text';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { getWeightScale } from './weightScale';

interface WeightPoint extends Omit<ChartPoint, 'value'> {
  kilograms?: number;
}

interface WeightLineChartProps {
  ref?: Ref<ChartHandle>;
  points: WeightPoint[];
  hasWeekLines?: boolean;
  titleId: string;
  tooltipWidth: number;
  /** Shown above the weight in the tooltip. */
  caption?: ReactNode;
}

export function WeightLineChart({ points, caption, ...chartProps }: WeightLineChartProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const today = useTodayDate();
  const { isMetric, targetWeight, weight } = useAppSelector(Selectors.UserProperties.getState);
  const current = useAppSelector(state =>
    Selectors.Weights.selectCurrentWeight(state, today),
  )?.value;
  const isEmpty = useAppSelector(Selectors.Weights.selectTotal) === 0;

  // A weight of 0 counts as missing.
  const toDisplayUnit = (kilograms?: number) =>
    kilograms && !isMetric ? convertUnits(kilograms, 'kg', 'lb') : kilograms || undefined;
  const displayPoints = points.map(point => ({ ...point, value: toDisplayUnit(point.kilograms) }));
  const goal = toDisplayUnit(targetWeight);
  const values = displayPoints.map(({ value }) => value);
  const formatPoint = ({ kilograms = 0 }: WeightPoint) =>
    WeightUtils.formatWeight(t, kilograms, isMetric);

  return (
    <View style={styles.container}>
      <LineChart
        {...chartProps}
        points={displayPoints}
        scale={getWeightScale(values, goal, toDisplayUnit(current ?? weight) ?? 0)}
        goal={goal}
        color={colors.accent}
        getValueLabel={formatPoint}
        renderTooltip={point => (
          <>
            {caption}
            <FitText style={[styles.weight, { color: colors.text }]}>{formatPoint(point)}</FitText>
          </>
        )}
        emptyState={
          isEmpty && (
            <ChartEmptyState
              title={t('hereWillBeYourWeightHistory')}
              description={t('trackYourWeightToSeeYourProgress')}
            />
          )
        }
      />
      <ChartLegend
        marks={{
          [t('yourWeight')]: <LegendDot color={colors.accent} />,
          ...(goal && { [t('weightGoal')]: <Icons.px16.GoalChartLegend /> }),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: 8 },
  // Leaves space for Arabic descenders.
  weight: { ...Typography.Rounded20Semibold, paddingBottom: 6, marginBottom: -6 },
});
