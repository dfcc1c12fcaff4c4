import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { AnalyticsFastingAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { FastingModeKey } from '@/app/state/fasting/types';
import { PressableScale } from '@/app/ui/buttons';
import { FlowPage, PageHeader, type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { type FastingAnswers } from './types';

/** The recommended plan comes first. Weekly plans are left out, as they don't suit beginners. */
const PLANS = [
  { key: FastingModeKey.sixteenEight, textKey: 'sixteenEight', isRecommended: true },
  { key: FastingModeKey.fourteenTen, textKey: 'fourteenTen' },
  { key: FastingModeKey.twentyFour, textKey: 'twentyFour' },
  { key: FastingModeKey.twentyTwoTwo, textKey: 'twentyTwoTwo' },
] as const;

type Plan = (typeof PLANS)[number];

const AUTO_ADVANCE_DELAY_MS = 300;

/** Continues automatically once a plan is selected. */
export function PlansPage({
  pageKey,
  onboardingData,
  updateOnboardingData,
  nextPage,
  analyticEvents,
}: PageProps<FastingAnswers>) {
  const { t } = useTranslation();
  const [isChosen, setChosen] = useState(false);

  function choose(plan: FastingModeKey) {
    AnalyticsEvents.Fasting.action(AnalyticsFastingAction.changePlan, plan);
    setChosen(true);
    updateOnboardingData({ plan });
    analyticEvents.action(pageKey, [plan]);
    setTimeout(nextPage, AUTO_ADVANCE_DELAY_MS);
  }

  return (
    <FlowPage>
      <PageHeader
        title={t('fasting.onboarding.pages.plans.title')}
        description={t('fasting.onboarding.pages.plans.descriptionTwo')}
      />
      <View style={styles.plans}>
        {PLANS.map(plan => (
          <PlanCard
            key={plan.key}
            plan={plan}
            isSelected={plan.key === onboardingData.plan}
            isDisabled={isChosen}
            onPress={() => choose(plan.key)}
          />
        ))}
      </View>
    </FlowPage>
  );
}

interface PlanCardProps {
  plan: Plan;
  isSelected: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

function PlanCard({ plan, isSelected, isDisabled, onPress }: PlanCardProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const { title, emoji } = fastingModeTable[plan.key];
  const description = t(`fasting.onboarding.pages.plans.${plan.textKey}`);
  const recommendedLabel =
    'isRecommended' in plan && t('fasting.onboarding.pages.plans.recommended');
  const borderStyle = useAnimatedStyle(() => ({
    borderColor: withTiming(isSelected ? colors.brand : colors.card, { duration: 200 }),
  }));

  return (
    <PressableScale
      accessibilityLabel={joinLabel(title, recommendedLabel, description)}
      accessibilityState={{ selected: isSelected }}
      aria-pressed={isSelected}
      disabled={isDisabled}
      withHaptic
      onPress={onPress}
      style={[styles.card, { backgroundColor: colors.card }]}
    >
      <Animated.View style={[styles.border, borderStyle]} />
      {recommendedLabel && (
        <Text
          style={[styles.recommendedLabel, { color: colors.text, backgroundColor: colors.brand }]}
        >
          {recommendedLabel}
        </Text>
      )}
      <Text style={[styles.title, { color: colors.text }]}>{`${title} ${emoji}`}</Text>
      <Text style={[styles.description, { color: colors.textSecondary }]}>{description}</Text>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  plans: { gap: 8 },
  card: { minHeight: 143, borderRadius: 24, padding: 20 },
  border: { ...StyleSheet.absoluteFill, borderWidth: 4, borderRadius: 24 },
  recommendedLabel: {
    ...Typography.Caption12Bold,
    position: 'absolute',
    top: 0,
    end: 38,
    textTransform: 'uppercase',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderBottomStartRadius: 10,
    borderBottomEndRadius: 10,
    overflow: 'hidden',
  },
  title: Typography.Rounded34Semibold,
  description: { ...Typography.Subheadline15Regular, marginTop: 8 },
});
