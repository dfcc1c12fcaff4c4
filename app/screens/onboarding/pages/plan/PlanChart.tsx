import { useTranslation } from 'react-i18next';
import { type DimensionValue, StyleSheet, Text, View } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { Images } from '@/app/assets/images';
import { type Macronutrients } from '@/app/state/formulas/nutritionFormulas';
import { DietType } from '@/app/state/userProperties/enums';
import { FitText, AutoSizeText } from '@/app/ui/text';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { circle, leftToRight, Typography, useTheme } from '@/app/ui/theme';

type Nutrient = keyof Macronutrients;

type Position = Partial<Record<'top' | 'bottom' | 'left' | 'right', DimensionValue>>;

interface DietChart {
  image: number;
  percents: Record<Nutrient, number>;
  bubbles: Record<Nutrient, Position>;
}

const { charts } = Images.onboarding;

const BALANCED_CHART: DietChart = {
  image: charts.balanced,
  percents: { carbs: 45, protein: 30, fat: 25 },
  bubbles: {
    carbs: { bottom: '-6%', left: '17%' },
    fat: { top: '5%', right: 0 },
    protein: { top: '-1%', left: '7%' },
  },
};

const DIET_CHARTS: Record<DietType, DietChart> = {
  [DietType.balanced]: BALANCED_CHART,
  [DietType.vegetarian]: BALANCED_CHART,
  [DietType.custom]: BALANCED_CHART,
  [DietType.keto]: {
    image: charts.keto,
    percents: { carbs: 5, protein: 15, fat: 80 },
    bubbles: {
      carbs: { top: '27%', left: '-16%' },
      fat: { top: '70%', right: 0 },
      protein: { top: '-3%', left: '3%' },
    },
  },
  [DietType.highProtein]: {
    image: charts.highProtein,
    percents: { carbs: 30, protein: 50, fat: 20 },
    bubbles: {
      carbs: { top: '77%', right: '7%' },
      fat: { top: '7%', right: '-6%' },
      protein: { top: 0, left: 0 },
    },
  },
  [DietType.lowFat]: {
    image: charts.lowFat,
    percents: { carbs: 56, protein: 24, fat: 20 },
    bubbles: {
      carbs: { top: 0, left: '4%' },
      fat: { top: '2%', right: '-2%' },
      protein: { bottom: '-6%', left: '14%' },
    },
  },
  [DietType.lowCarb]: {
    image: charts.lowCarb,
    percents: { carbs: 15, protein: 30, fat: 55 },
    bubbles: {
      carbs: { bottom: '-8%', left: '10%' },
      fat: { top: '20%', right: '-10%' },
      protein: { top: '4%', left: '-3%' },
    },
  },
};

interface PlanChartProps {
  dietType?: DietType;
  /** Grams, and the daily calorie intake (`dci`) in kilocalories. */
  plan: Macronutrients & { dci: number };
}

export function PlanChart({ dietType = DietType.balanced, plan }: PlanChartProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { image, percents, bubbles } = DIET_CHARTS[dietType] ?? BALANCED_CHART;
  const legend = [
    ['carbs', colors.brand],
    ['protein', colors.protein],
    ['fat', colors.fat],
  ] as const;

  return (
    <>
      <View style={[styles.chart, leftToRight]}>
        <RndFastImage source={image} contentFit="contain" style={StyleSheet.absoluteFill} />
        <AutoSizeText maxFontScale={MAX_FONT_SCALE} style={[styles.energy, { color: colors.text }]}>
          {numberToStringWithSpaces(plan.dci)}
        </AutoSizeText>
        <AutoSizeText
          maxFontScale={MAX_FONT_SCALE}
          style={[styles.unit, { color: colors.textSecondary }]}
        >
          {t('onboarding.pagesUpdated.personalPlan.kcalDay')}
        </AutoSizeText>
        {(['carbs', 'fat', 'protein'] as const).map(nutrient => (
          <View
            key={nutrient}
            accessible
            accessibilityRole="image"
            accessibilityLabel={`${t(nutrient)} ${t('gram', { count: plan[nutrient] })}`}
            style={[styles.bubble, { backgroundColor: colors.card }, bubbles[nutrient]]}
          >
            <FitText maxFontScale={MAX_FONT_SCALE} style={[styles.grams, { color: colors.text }]}>
              {t('gram', { count: plan[nutrient] })}
            </FitText>
          </View>
        ))}
      </View>
      <View style={styles.legend}>
        {legend.map(([nutrient, color]) => (
          <View key={nutrient} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <Text style={[styles.legendText, { color: colors.text }]}>
              {t(`onboarding.pagesUpdated.personalPlan.${nutrient}Percent`, {
                value: percents[nutrient],
              })}
            </Text>
          </View>
        ))}
      </View>
    </>
  );
}

/** The largest scale at which the texts fit into the ring and the bubbles. */
const MAX_FONT_SCALE = 1.3;

const styles = StyleSheet.create({
  // Not mirrored in right-to-left languages, like its image.
  chart: {
    width: 240,
    height: 240,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 40,
  },
  energy: Typography.Rounded40Bold,
  unit: Typography.Callout16Regular,
  bubble: { ...circle(76), position: 'absolute', paddingHorizontal: 4 },
  grams: Typography.Rounded17Semibold,
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 16,
    rowGap: 8,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 12, height: 12, borderRadius: 6 },
  legendText: Typography.Footnote13Regular,
});
