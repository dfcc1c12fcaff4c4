/*
 * Shows a ring that fills within ten seconds while three texts replace one another. One shared
 * value drives both: the ring reads it directly, and a reaction turns it into a phase from 0 to 2
 * that selects the text to show and announce. Moving on to the next page is timed separately with
 * the same duration.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeInDown,
  ReduceMotion,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { announce } from '@/platform/alerts/announce';
import { type PageProps } from '@/app/ui/pageEngine';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useAutoAdvance } from '../useAutoAdvance';
import { ProgressRing } from './ProgressRing';

/**
 * Used for the ring and for the automatic advance, so that the page doesn't continue before the
 * ring is full.
 */
const DURATION_MS = 10_000;
/** The largest scale at which each text fits into its container. */
const MAX_FONT_SCALE = 1.4;

/** Progress in percent at which the second and third text appear. */
const SECOND_TEXT_PROGRESS = 30;
const THIRD_TEXT_PROGRESS = 85;

/** Fills a ring while the plan is created, then continues automatically. */
export function OnboardingPageShortMagic(props: PageProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const autoSize = useAutoSizeStyle({ maxFontScale: MAX_FONT_SCALE });
  const progress = useSharedValue(0);
  const [phase, setPhase] = useState(0);
  const lines = [
    t('shortOnboarding.magic.progress.analyzingInformation'),
    t('shortOnboarding.magic.progress.creatingPersonalizedPlan'),
    `${t('shortOnboarding.magic.progress.allSet')}\n${t('shortOnboarding.magic.progress.planReady')}`,
  ];

  // The phase stays between 0 and 2, so the fallback just satisfies the type of an indexed access.
  const line = lines[phase] ?? '';

  // Depends on the text, so other renders don't announce it again.
  useEffect(() => announce(line), [line]);
  useAutoAdvance(props, DURATION_MS);
  useEffect(() => {
    progress.set(
      withTiming(100, {
        duration: DURATION_MS,
        easing: Easing.inOut(Easing.ease),
        // Also runs with reduced motion, because it controls the timing.
        reduceMotion: ReduceMotion.Never,
      }),
    );
  }, [progress]);
  // Counts the thresholds passed: 50 gives 1 + 0 = 1, and 90 gives 1 + 1 = 2. They refer to the
  // eased progress, not to elapsed time, so 30 is reached later than after three seconds.
  useAnimatedReaction(
    () =>
      Number(progress.get() >= SECOND_TEXT_PROGRESS) +
      Number(progress.get() >= THIRD_TEXT_PROGRESS),
    (next, previous) => {
      // Switches to the React thread just when the phase changes, not on every frame. `previous`
      // is null at first, which sets the phase to the 0 it already has.
      if (next !== previous) scheduleOnRN(setPhase, next);
    },
  );

  // The phase is the key of the text, so each line is mounted anew and plays its entering
  // animation.
  return (
    <View style={styles.page}>
      <ProgressRing progress={progress} />
      <View style={styles.lines}>
        <Animated.Text
          key={phase}
          accessibilityRole="header"
          entering={FadeInDown}
          style={[autoSize(styles.line), { color: colors.text }]}
        >
          {line}
        </Animated.Text>
      </View>
    </View>
  );
}

/**
 * The fixed height and the absolute position keep the ring in place when a line wraps or changes.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 48 },
  lines: { alignSelf: 'stretch', height: 140 },
  line: {
    ...Typography.Title24Medium,
    position: 'absolute',
    start: 16,
    end: 16,
    textAlign: 'center',
  },
});
