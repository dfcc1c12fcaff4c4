import { useNavigation } from '@react-navigation/native';
import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { round } from '@/app/state/formulas/MathUtils';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type BarPoint, type ChartHandle } from '@/app/ui/charts';
import { FitText } from '@/app/ui/text';
import { Icons } from '@/app/ui/icons';
import { HOME_TABBAR, NavigationStack, NavigatorScreens } from '@/app/ui/navigation/routes';
import { Typography, useTheme } from '@/app/ui/theme';
import { DailyChart } from './DailyChart';
import { FirstRecordNotice } from './FirstRecordNotice';
import { CheatMealLabel } from './tooltip';

const AXIS = { minTop: 3000, topInterval: 600, step: 600, maxTopForStep: 4000 };

export function DailyCaloriesChart({ ref }: { ref: Ref<ChartHandle> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const navigation = useNavigation();
  const diary = useAppSelector(Selectors.MealsDiary.selectEntities);
  const isEmpty = useAppSelector(Selectors.MealsDiary.selectTotal) === 0;
  const { calorieNorm } = useAppSelector(Selectors.UserProperties.getState);

  const formatPoint = ({ value = 0 }: BarPoint) => numberToStringWithSpaces(Math.round(value));

  function renderNutrients(day: string) {
    const { carbs = 0, protein = 0, fats = 0 } = diary[day]?.macrosTotal ?? {};
    const nutrients = [
      { name: t('carbs'), grams: carbs, color: colors.chartCarbs },
      { name: t('protein'), grams: protein, color: colors.chartProtein },
      { name: t('fat'), grams: fats, color: colors.chartFat },
    ];
    return nutrients.map(({ name, grams, color }) => (
      <View key={name} style={styles.nutrient}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <FitText style={[styles.name, { color: colors.text }]}>{name}</FitText>
        <Text style={[styles.grams, { color: colors.text }]}>
          {t('gram', { count: round(grams, 1) })}
        </Text>
      </View>
    ));
  }

  return (
    <DailyChart
      ref={ref}
      title={t('statistics.dailyCalorieIntake')}
      unit={t('statistics.kcal')}
      color={colors.brand}
      getValue={day => diary[day]?.macrosTotal.kcal ?? 0}
      axis={AXIS}
      goal={{ value: calorieNorm, title: t('calorieGoal') }}
      tooltipDateFormat="DD MMM YYYY, ddd"
      getValueLabel={point => `${formatPoint(point)} ${t('kCalories')}`}
      tooltipWidth={157}
      renderTooltip={point => (
        <>
          {point.isStriped && <CheatMealLabel color={colors.brand} />}
          <FitText style={[styles.kcal, { color: colors.text }]}>
            {formatPoint(point)}
            <Text style={styles.unit}> {t('kCalories')}</Text>
          </FitText>
          {renderNutrients(point.key)}
        </>
      )}
      emptyState={
        isEmpty && (
          <FirstRecordNotice
            description={t('trackYourFirstFoodToSeeYourProgress')}
            Icon={Icons.px24.Scan}
            buttonTitle={t('trackFood')}
            onPress={() =>
              navigation.navigate(
                HOME_TABBAR,
                { screen: NavigationStack.Home, params: { screen: NavigatorScreens.Main } },
                { pop: true },
              )
            }
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  kcal: Typography.Rounded28Bold,
  unit: Typography.Title20Semibold,
  nutrient: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4 },
  dot: { width: 7, height: 7, borderRadius: 3.5 },
  name: { ...Typography.Footnote13Medium, flex: 1 },
  grams: { ...Typography.Footnote13Semibold, flexShrink: 0 },
});
