import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { DEFAULT_SPEED, getPlannedWeightDirection } from '@/app/state/formulas/nutritionFormulas';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { Icons } from '@/app/ui/icons';
import { FlowPage, PageHeader, type PageProps, useAreAnswersAtBottom } from '@/app/ui/pageEngine';
import { useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { WeightDirection } from '@/app/state/formulas/weightDirection';
import { type OnboardingData } from '../../answers/OnboardingData';
import { toCalorieGoalAnswers } from '../../answers/toCalorieGoalAnswers';
import { FluctuatingWeight } from './FluctuatingWeight';
import { NOTE_RANGES, getFastestPace } from './paces';
import { SpeedSlider } from './SpeedSlider';

interface OnboardingPageSpeedProps extends PageProps<OnboardingData> {
  /** A line at the bottom. */
  recommendation?: string;
}

const SEEN_AFTER_MS = 50;

/** Asks how fast the weight is to change; who wants to keep it is told that it comes and goes. */
export function OnboardingPageSpeed({
  onboardingData,
  updateOnboardingData,
  recommendation,
}: OnboardingPageSpeedProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isBottomAligned = useAreAnswersAtBottom();
  const isLargeText = useIsLargeText();
  const [{ units, weight = 0, speed = DEFAULT_SPEED }] = useState(onboardingData);
  // There is no right pace towards a weight that nobody should have, or that the plan can't reach.
  const [course] = useState(() => getPlannedWeightDirection(toCalorieGoalAnswers(onboardingData)));
  const isMetric = units !== OnboardingUnits.imperial;
  const fastest = getFastestPace(course);

  // Another goal may have left a pace that nobody would choose for this one.
  const storeShown = useEffectEvent(() => {
    const shown = Math.min(speed, fastest);
    if (shown !== onboardingData.speed) updateOnboardingData({ speed: shown });
  });
  useEffect(() => {
    // It has the whole flow drawn again, and the page is to be seen first.
    const timer = setTimeout(() => storeShown(), SEEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  function getRange(ends: readonly number[]) {
    const shown = ends.map(end => WeightUtils.getNumber(end, isMetric));
    return `${shown.join('–')} ${WeightUtils.getUnit(t, isMetric)}`;
  }

  // Nobody goes on with a pace that they haven't seen: below large texts it stays in sight.
  const slider = course !== WeightDirection.keep && (
    <SpeedSlider
      title={t(`onboarding.pagesUpdated.speed.sliderTitles.${course}`)}
      initialPace={speed}
      fastest={fastest}
      isGain={course === WeightDirection.gain}
      isMetric={isMetric}
      onSelected={pace => updateOnboardingData({ speed: pace })}
      style={!isLargeText && styles.slider}
    />
  );

  return (
    <FlowPage isBottomAligned={isBottomAligned} footer={isLargeText && slider}>
      <PageHeader
        title={t(
          `onboarding.pagesUpdated.speed.titles.${course === WeightDirection.keep ? course : 'default'}`,
        )}
      />
      <View style={styles.middle}>
        {course === WeightDirection.keep && (
          <FluctuatingWeight weight={weight} isMetric={isMetric} />
        )}
        {!isLargeText && slider}
        <View style={[styles.note, { backgroundColor: colors.card }]}>
          <Icons.WarningBadge style={styles.badge} />
          <Text style={[styles.noteText, { color: colors.textSecondary }]}>
            {t(`onboarding.pagesUpdated.speed.notes.${course}`, {
              value: getRange(NOTE_RANGES[course]),
            })}
          </Text>
        </View>
      </View>
      {recommendation && course !== WeightDirection.keep && (
        <Text style={[styles.noteText, { color: colors.textSecondary }]}>{recommendation}</Text>
      )}
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  slider: { marginBottom: 48 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  note: { borderRadius: 20, padding: 16, paddingTop: 32 },
  badge: { position: 'absolute', top: -20, alignSelf: 'center' },
  noteText: { ...Typography.Footnote13Regular, textAlign: 'center' },
});
