import { useNavigation } from '@react-navigation/native';
import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { GOAL_WATER } from '@/app/state/body/types';
import { VolumeUtils } from '@/app/state/body/VolumeUtils';
import { convertUnits } from '@/app/state/formulas/convertUnits';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type BarPoint, type ChartHandle } from '@/app/ui/charts';
import { Icons } from '@/app/ui/icons';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTheme } from '@/app/ui/theme';
import { DailyChart } from './DailyChart';
import { FirstRecordNotice } from './FirstRecordNotice';
import { CheatMealLabel, TooltipValue } from './tooltip';

const AXIS = { minTop: 3000, topInterval: 600, step: 600, maxTopForStep: 4000 };

export function DailyWaterChart({ ref }: { ref: Ref<ChartHandle> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const navigation = useNavigation();
  const water = useAppSelector(Selectors.Water.selectEntities);
  const isEmpty = useAppSelector(Selectors.Water.selectTotal) === 0;
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);

  const getVolume = (day: string) => water[day]?.totalVolume ?? 0;
  const formatPoint = ({ key }: BarPoint) => VolumeUtils.getVolume(t, getVolume(key), isMetric);

  return (
    <DailyChart
      ref={ref}
      title={t('statistics.dailyWaterIntake')}
      unit={`(${VolumeUtils.getUnit(t, isMetric)})`}
      color={colors.water}
      getValue={getVolume}
      axis={AXIS}
      // Not rounded: the top grid line could otherwise exceed the scale.
      toUnit={volume => (isMetric ? volume : convertUnits(volume, 'ml', 'fl-oz'))}
      goal={{ value: GOAL_WATER, title: t('statistics.waterGoal') }}
      getValueLabel={formatPoint}
      renderTooltip={point => (
        <>
          {point.isStriped && <CheatMealLabel color={colors.water} />}
          <TooltipValue>{formatPoint(point)}</TooltipValue>
        </>
      )}
      emptyState={
        isEmpty && (
          <FirstRecordNotice
            description={t('statistics.trackYourFirstWater')}
            Icon={Icons.px24.Drop}
            buttonTitle={t('statistics.trackWater')}
            onPress={() => navigation.navigate(NavigatorScreens.WaterLog, { isAdding: true })}
          />
        )
      }
    />
  );
}
