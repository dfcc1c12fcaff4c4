/*
 * Shows animated scales above a weight whose text is supplied as an animated value. The weight is
 * converted to the display unit first, and `useFluctuation` returns both the text and the ref of
 * the animation, which ties the two together.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { SceneAnimation, scales } from '@/app/ui/animations';
import { ReanimatedText } from '@/app/ui/text';
import { Fonts, useTheme } from '@/app/ui/theme';
import { useFluctuation } from './useFluctuation';

/**
 * Created once outside the component, so that the scene keeps its identity between renders.
 */
const LOOPING_SCALES = { ...scales, loop: true };

interface FluctuatingWeightProps {
  /** In kilograms. */
  weight: number;
  isMetric: boolean;
}

export function FluctuatingWeight({ weight, isMetric }: FluctuatingWeightProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  // The hook receives the converted number, so it works in the unit that is displayed beside its
  // text.
  const { animationRef, text } = useFluctuation(
    WeightUtils.toDisplayWeight(weight, isMetric),
    isMetric,
  );

  // The scene doesn't play on its own; it is controlled through the ref from the hook.
  return (
    <>
      <SceneAnimation
        ref={animationRef}
        scene={LOOPING_SCALES}
        autoPlay={false}
        style={styles.scales}
      />
      <View style={styles.weight}>
        <ReanimatedText text={text} style={[styles.number, { color: colors.text }]} />
        <Text style={[styles.unit, { color: colors.textSecondary }]}>
          {WeightUtils.getUnit(t, isMetric)}
        </Text>
      </View>
    </>
  );
}

/**
 * Tabular digits are equally wide, so the centred number doesn't jitter while it changes. Baseline
 * alignment lines up the smaller unit with it.
 */
const styles = StyleSheet.create({
  scales: { flexGrow: 1, flexBasis: 0, minHeight: 120, maxHeight: 300 },
  weight: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: 6,
    marginVertical: 24,
  },
  number: {
    fontFamily: Fonts.SfProRounded.black,
    fontSize: 38,
    lineHeight: 46,
    fontVariant: ['tabular-nums'],
  },
  unit: { fontFamily: Fonts.SfProRounded.black, fontSize: 22, lineHeight: 30 },
});
