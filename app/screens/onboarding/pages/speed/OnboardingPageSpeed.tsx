/*
 * Offers a slider for the weekly weight change, or a fluctuating weight if the planned direction
 * is `keep`. The direction and the initial values are read once from the answers, and later
 * changes flow one way, from the slider into the onboarding data. Shortly after mounting, the
 * displayed speed is saved if it differs from the stored one. The direction also selects the
 * title, the note and its range.
 */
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
import { toCalorieGoalInput } from '../../answers/toCalorieGoalInput';
import { FluctuatingWeight } from './FluctuatingWeight';
import { NOTE_RANGES, getMaxSpeed } from './weightChangeSpeed';
import { SpeedSlider } from './SpeedSlider';

interface OnboardingPageSpeedProps extends PageProps<OnboardingData> {
  /**
   * Shown below the note, and left out for `keep`, where there is no speed to recommend.
   */
  recommendation?: string;
}

const SAVE_DELAY_MS = 50;

/** Selects the speed of the weight change, or explains fluctuations if there is none. */
export function OnboardingPageSpeed({
  onboardingData,
  updateOnboardingData,
  recommendation,
}: OnboardingPageSpeedProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const areAnswersAtBottom = useAreAnswersAtBottom();
  const isLargeText = useIsLargeText();
  // State without a setter keeps the answers from the first render, so saving a speed doesn't feed
  // back into the slider. A missing speed falls back to the default here, but stays undefined in
  // `onboardingData`.
  const [{ units, weight = 0, speed = DEFAULT_SPEED }] = useState(onboardingData);
  // Also `keep` if the target weight is unhealthy or out of reach, so that no speed is offered.
  const [direction] = useState(() => getPlannedWeightDirection(toCalorieGoalInput(onboardingData)));
  // Metric also applies if no units have been chosen.
  const isMetric = units !== OnboardingUnits.imperial;
  const maxSpeed = getMaxSpeed(direction);

  // The default speed isn't saved yet, and one selected for another goal can exceed the maximum.
  const saveDisplayedSpeed = useEffectEvent(() => {
    // A stored speed of 1.2 with a maximum of 0.8 is displayed, and therefore saved, as 0.8.
    const displayedSpeed = Math.min(speed, maxSpeed);
    // Compared with the stored answer instead of `speed`, which already contains the default. A
    // missing speed thus differs and is saved, while an unchanged one causes no update.
    if (displayedSpeed !== onboardingData.speed) updateOnboardingData({ speed: displayedSpeed });
  });
  useEffect(() => {
    // Delayed until the page is visible, because it re-renders the whole flow.
    const timer = setTimeout(() => saveDisplayedSpeed(), SAVE_DELAY_MS);
    // Drops the pending save if the page is unmounted before the delay is over.
    return () => clearTimeout(timer);
  }, []);

  // Takes limits in kilograms and converts each of them before joining, so that the unit is
  // written once: [2, 3] becomes two numbers with a dash, followed by the unit.
  function formatRange(limits: readonly number[]) {
    const displayedLimits = limits.map(limit => WeightUtils.toDisplayWeight(limit, isMetric));
    return `${displayedLimits.join('–')} ${WeightUtils.getUnit(t, isMetric)}`;
  }

  // Pinned below large text, so that the slider is always visible.
  const slider = direction !== WeightDirection.keep && (
    <SpeedSlider
      title={t(`onboarding.pagesUpdated.speed.sliderTitles.${direction}`)}
      initialSpeed={speed}
      maxSpeed={maxSpeed}
      isGain={direction === WeightDirection.gain}
      isMetric={isMetric}
      onSelected={selectedSpeed => updateOnboardingData({ speed: selectedSpeed })}
      style={!isLargeText && styles.slider}
    />
  );

  // The slider element has two possible places: the footer for large text, otherwise the middle of
  // the page. For `keep` it is `false`, which renders nothing in either. Gain and loss share the
  // default title, but have separate notes.
  return (
    <FlowPage isLowered={areAnswersAtBottom} footer={isLargeText && slider}>
      <PageHeader
        title={t(
          `onboarding.pagesUpdated.speed.titles.${direction === WeightDirection.keep ? direction : 'default'}`,
        )}
      />
      <View style={styles.middle}>
        {direction === WeightDirection.keep && (
          <FluctuatingWeight weight={weight} isMetric={isMetric} />
        )}
        {!isLargeText && slider}
        <View style={[styles.note, { backgroundColor: colors.card }]}>
          <Icons.WarningBadge style={styles.badge} />
          <Text style={[styles.noteText, { color: colors.textSecondary }]}>
            {t(`onboarding.pagesUpdated.speed.notes.${direction}`, {
              value: formatRange(NOTE_RANGES[direction]),
            })}
          </Text>
        </View>
      </View>
      {recommendation && direction !== WeightDirection.keep && (
        <Text style={[styles.noteText, { color: colors.textSecondary }]}>{recommendation}</Text>
      )}
    </FlowPage>
  );
}

/**
 * The badge sits 20 above the upper edge of the note, and the top padding of 32 keeps the text
 * clear of its lower part.
 */
const styles = StyleSheet.create({
  slider: { marginBottom: 48 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  note: { borderRadius: 20, padding: 16, paddingTop: 32 },
  badge: { position: 'absolute', top: -20, alignSelf: 'center' },
  noteText: { ...Typography.Footnote13Regular, textAlign: 'center' },
});
