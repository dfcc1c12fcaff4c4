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

const LASTS_MS = 10_000;
/** A sentence and its neighbour's room. */
const LARGEST = 1.4;

/** The percentages from which the second and the third line stand there. */
const SECOND = 30;
const THIRD = 85;

/** Fills a ring while the plan is put together. */
export function OnboardingPageShortMagic(props: PageProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const size = useAutoSizeStyle({ maxFontScale: LARGEST });
  const progress = useSharedValue(0);
  const [phase, setPhase] = useState(0);
  const lines = [
    t('shortOnboarding.magic.progress.analyzingInformation'),
    t('shortOnboarding.magic.progress.creatingPersonalizedPlan'),
    `${t('shortOnboarding.magic.progress.allSet')}\n${t('shortOnboarding.magic.progress.planReady')}`,
  ];

  const line = lines[phase] ?? '';

  useEffect(() => announce(line), [line]);
  useAutoAdvance(props, LASTS_MS);
  useEffect(() => {
    progress.set(
      withTiming(100, {
        duration: LASTS_MS,
        easing: Easing.inOut(Easing.ease),
        // It counts the time, also for whoever wants less motion.
        reduceMotion: ReduceMotion.Never,
      }),
    );
  }, [progress]);
  useAnimatedReaction(
    () => Number(progress.get() >= SECOND) + Number(progress.get() >= THIRD),
    (next, previous) => {
      if (next !== previous) scheduleOnRN(setPhase, next);
    },
  );

  return (
    <View style={styles.page}>
      <ProgressRing progress={progress} />
      <View style={styles.lines}>
        <Animated.Text
          key={phase}
          accessibilityRole="header"
          entering={FadeInDown}
          style={[size(styles.line), { color: colors.text }]}
        >
          {line}
        </Animated.Text>
      </View>
    </View>
  );
}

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
