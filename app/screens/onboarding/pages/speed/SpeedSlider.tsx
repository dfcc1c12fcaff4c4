import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Pictures } from '@/app/assets/pictures';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { round } from '@/app/state/formulas/MathUtils';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { ReanimatedText, AutoSizeText } from '@/app/ui/text';
import { RndFastImage } from '@/app/ui/pictures/RndFastImage';
import { Typography, useTheme } from '@/app/ui/theme';
import { useAdjustableProps } from '@/app/ui/gestures/useAdjustableProps';
import { type PaceRating, clampPace, getPaceRating, getDisplayPace, SLOWEST } from './paces';

interface SpeedSliderProps {
  title: string;
  /** In kilograms per week. */
  initialPace: number;
  fastest: number;
  isGain: boolean;
  isMetric: boolean;
  /** Called when the thumb is released. */
  onSelected: (pace: number) => void;
  style?: StyleProp<ViewStyle>;
}

const STEP = 0.1;

/** The thumb's position and the displayed speed are updated on the UI thread while dragging. */
export function SpeedSlider({
  title,
  initialPace,
  fastest,
  isGain,
  isMetric,
  onSelected,
  style,
}: SpeedSliderProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const dragDirection = useIsRightToLeft() ? -1 : 1;
  const [selected, setSelected] = useState(() => clampPace(initialPace, fastest));
  const pace = useSharedValue(selected);
  const trackWidth = useSharedValue(1);

  const unit = WeightUtils.getUnit(t, isMetric);
  const good = { fill: colors.success, text: colors.textSuccess };
  const risky = { fill: colors.highlight, text: colors.textHighlight };
  const ratingColors: Record<PaceRating, { fill: string; text: string }> = {
    slow: risky,
    optimal: good,
    fast: risky,
    recommended: good,
    dangerous: { fill: colors.danger, text: colors.textDanger },
  };
  const getRatingLabel = (key: PaceRating) => t(`onboarding.pagesUpdated.speed.${key}`);

  // The only React state that changes while dragging.
  const [rating, setRating] = useState(() => getPaceRating(selected, isGain));
  useAnimatedReaction(
    () => getPaceRating(pace.get(), isGain),
    (next, previous) => {
      if (next !== previous) scheduleOnRN(setRating, next);
    },
  );
  const value = useDerivedValue(() => `${getDisplayPace(pace.get(), isMetric)} ${unit}`);
  const fraction = useDerivedValue(() => (pace.get() - SLOWEST) / (fastest - SLOWEST));
  const fillStyle = useAnimatedStyle(() => ({ width: `${100 * fraction.get()}%` }));

  function select(next: number) {
    setSelected(next);
    onSelected(next);
  }

  const pan = Gesture.Pan()
    .hitSlop(16)
    .onChange(({ changeX }) => {
      const change = (dragDirection * changeX * (fastest - SLOWEST)) / trackWidth.get();
      pace.set(clampPace(pace.get() + change, fastest));
    })
    .onEnd(() => {
      scheduleOnRN(select, round(pace.get(), 1));
    });

  function stepBy(steps: number) {
    const next = round(clampPace(selected + steps * STEP, fastest), 1);
    pace.set(next);
    select(next);
  }

  const stepEvents = useAdjustableProps(stepBy, { isHorizontal: true });

  return (
    <View style={[styles.block, style]}>
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      <View aria-hidden style={styles.texts}>
        <AutoSizeText style={[styles.text, { color: ratingColors[rating].text }]}>
          {getRatingLabel(rating)}
        </AutoSizeText>
        <ReanimatedText text={value} style={[styles.text, { color: ratingColors[rating].text }]} />
      </View>
      <View
        accessible
        tabIndex={0}
        accessibilityRole="adjustable"
        accessibilityLabel={title}
        accessibilityHint={t('accessibility.onboardingSpeedSliderHint')}
        aria-valuemin={SLOWEST}
        aria-valuemax={fastest}
        aria-valuenow={selected}
        aria-valuetext={`${getRatingLabel(getPaceRating(selected, isGain))}, ${getDisplayPace(selected, isMetric)} ${unit}`}
        {...stepEvents}
        style={styles.row}
      >
        <RndFastImage source={Pictures.animations.turtle} style={styles.animal} />
        <View
          onLayout={({ nativeEvent }) => trackWidth.set(nativeEvent.layout.width)}
          style={[styles.track, { backgroundColor: colors.fill }]}
        >
          <Animated.View
            style={[styles.fill, { backgroundColor: ratingColors[rating].fill }, fillStyle]}
          >
            <GestureDetector gesture={pan}>
              <View style={[styles.thumb, { backgroundColor: colors.card }]} />
            </GestureDetector>
          </Animated.View>
        </View>
        <RndFastImage source={Pictures.animations.rabbit} style={styles.animal} />
      </View>
    </View>
  );
}

const THUMB = 28;
const TRACK = 4;

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch' },
  title: {
    ...Typography.Callout16Regular,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    marginBottom: 4,
  },
  texts: { alignItems: 'center', marginBottom: 16 },
  text: { ...Typography.Rounded28Bold, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 8 },
  animal: { width: 36, height: 36, marginHorizontal: -4 },
  track: { flex: 1, height: TRACK, borderRadius: TRACK / 2 },
  fill: { height: TRACK, borderRadius: TRACK / 2 },
  thumb: {
    position: 'absolute',
    top: (TRACK - THUMB) / 2,
    width: THUMB,
    height: THUMB,
    end: -THUMB / 2,
    borderRadius: THUMB / 2,
    boxShadow: '0 6px 9px rgba(0, 0, 0, 0.12)',
  },
});
