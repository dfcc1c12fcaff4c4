import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Images } from '@/app/assets/images';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { WeightDirection } from '@/app/state/formulas/weightDirection';
import {
  getCalculatedMacros,
  getPlannedWeightDirection,
  type CalorieGoalInput,
} from '@/app/state/formulas/nutritionFormulas';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { HealthDisclaimer } from '@/app/ui/text/HealthDisclaimer';
import { confetti, SceneAnimation } from '@/app/ui/animations';
import { FlowPage, Heading, type PageProps, useAreAnswersAtBottom } from '@/app/ui/pageEngine';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { AutoSizeText, useIsLargeText, useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { getWeeksToGoal } from './getWeeksToGoal';
import { PlanChart } from './PlanChart';
import { GoalDateBadge } from './GoalDateBadge';

interface OnboardingPagePersonalPlanProps extends PageProps {
  goalInput: CalorieGoalInput;
  units?: OnboardingUnits;
  /** Hides the text about a reduced risk of diabetes. */
  hasType2Diabetes: boolean;
}

/** The result of the questionnaire: calorie goal, macronutrients and advice. */
export function OnboardingPagePersonalPlan({
  goalInput,
  units,
  hasType2Diabetes,
}: OnboardingPagePersonalPlanProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const areAnswersAtBottom = useAreAnswersAtBottom();
  const isLargeText = useIsLargeText();
  const [{ plan, direction, weeks }] = useState(() => ({
    plan: getCalculatedMacros(goalInput),
    direction: getPlannedWeightDirection(goalInput),
    weeks: getWeeksToGoal(goalInput),
  }));
  const { dietType, targetWeight = 0 } = goalInput;
  const advice = [
    [Images.onboarding.planFood, t('onboarding.pagesUpdated.personalPlan.trackYourFood')],
    [
      Images.onboarding.planFire,
      t('onboarding.pagesUpdated.personalPlan.followYourDailyCalorieRecommendation'),
    ],
    [Images.onboarding.planBalance, t('onboarding.pagesUpdated.personalPlan.balanceYourCarbs')],
  ] as const;
  const allAdvice = advice.map(([, text]) => text).join(' ');
  const adviceStyle = useAutoSizeStyle({ reservedWidth: isLargeText ? 88 : 160 })(
    styles.advice,
    allAdvice,
  );

  return (
    <>
      <FlowPage isLowered={areAnswersAtBottom} contentStyle={styles.page}>
        <Heading text={t('onboarding.pagesUpdated.personalPlan.title')} style={styles.title} />
        <AutoSizeText style={[styles.subtitle, { color: colors.text }]}>
          {t('onboarding.pagesUpdated.personalPlan.description')}
        </AutoSizeText>
        <PlanChart dietType={dietType} plan={plan} />
        <Text style={[styles.hint, { color: colors.textSecondary }]}>
          {t('onboarding.pagesUpdated.personalPlan.youCanEditThisAnytime')}
        </Text>
        {weeks !== undefined && (
          <GoalDateBadge
            weight={WeightUtils.formatWeight(t, targetWeight, units !== OnboardingUnits.imperial)}
            weeks={weeks}
          />
        )}
        <Heading
          text={t(
            direction === WeightDirection.keep
              ? 'onboarding.pagesUpdated.personalPlan.howToKeepYourWeight'
              : 'onboarding.pagesUpdated.personalPlan.howToReachYourGoals',
          )}
          style={styles.heading}
        />
        {advice.map(([image, text], index) => (
          <View
            key={text}
            style={[
              styles.card,
              index !== 1 && styles.inset,
              { backgroundColor: colors.card, flexDirection: isLargeText ? 'column' : 'row' },
            ]}
          >
            <RndFastImage source={image} contentFit="contain" style={styles.image} />
            <Text style={[adviceStyle, isLargeText && styles.centered, { color: colors.text }]}>
              {text}
            </Text>
          </View>
        ))}
        <Heading
          text={t('onboarding.pagesUpdated.personalPlan.youSeePositiveEffects')}
          style={styles.heading}
        />
        {!hasType2Diabetes && (
          <Text style={[styles.hint, { color: colors.textSecondary }]}>
            {t('onboarding.pagesUpdated.personalPlan.reducedRiskOfDiabetes')}
          </Text>
        )}
        <View style={[styles.line, { backgroundColor: colors.border }]} />
        <HealthDisclaimer
          appName="Dovu"
          style={[styles.disclaimer, { color: colors.textSecondary }]}
        />
      </FlowPage>
      <SceneAnimation fillsContainer scene={confetti} style={StyleSheet.absoluteFill} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  disclaimer: Typography.Caption11Regular,
  title: { ...Typography.Title28Bold, textAlign: 'center' },
  subtitle: { ...Typography.Title20Regular, textAlign: 'center', marginTop: 4 },
  hint: { ...Typography.Footnote13Regular, textAlign: 'center', marginTop: 12, marginBottom: 24 },
  heading: { ...Typography.Title20Semibold, textAlign: 'center', marginTop: 32, marginBottom: 12 },
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    marginBottom: 8,
    borderRadius: 20,
  },
  inset: { marginHorizontal: 16 },
  image: { width: 56, height: 56 },
  advice: { ...Typography.Callout16Regular, flexShrink: 1 },
  centered: { textAlign: 'center' },
  line: { alignSelf: 'stretch', height: 1, marginVertical: 32 },
});
