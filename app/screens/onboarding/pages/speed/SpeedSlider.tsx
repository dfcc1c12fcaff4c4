/*
 * Selects a speed by dragging a thumb or through accessibility steps. The speed is held twice: a
 * shared value follows the finger and feeds the fill width and the number, while `selectedSpeed`
 * holds the last confirmed choice for stepping and for screen readers. Releasing the thumb rounds
 * the shared value and passes it to `select`; a step updates both. A change to one has to keep the
 * other in line.
 */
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
import { Images } from '@/app/assets/images';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { round } from '@/app/state/formulas/MathUtils';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { ReanimatedText, AutoSizeText } from '@/app/ui/text';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { Typography, useTheme } from '@/app/ui/theme';
import { useAdjustableProps } from '@/app/ui/gestures/useAdjustableProps';
import {
  type SpeedRating,
  clampSpeed,
  getSpeedRating,
  toDisplaySpeed,
  MIN_SPEED,
} from './weightChangeSpeed';

interface SpeedSliderProps {
  title: string;
  /** In kilograms per week. */
  initialSpeed: number;
  /**
   * Must be greater than the minimum speed, because the position is divided by the difference.
   */
  maxSpeed: number;
  /**
   * Decides which rating scale applies, not which way the slider runs.
   */
  isGain: boolean;
  isMetric: boolean;
  /** Called when the thumb is released. */
  onSelected: (speed: number) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * In kilograms per week, for metric and imperial units alike.
 */
const STEP = 0.1;

/** The thumb's position and the displayed speed are updated on the UI thread while dragging. */
export function SpeedSlider({
  title,
  initialSpeed,
  maxSpeed,
  isGain,
  isMetric,
  onSelected,
  style,
}: SpeedSliderProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  // The fill grows from the right in right-to-left layouts, so a drag to the left has to increase
  // the speed there.
  const dragDirection = useIsRightToLeft() ? -1 : 1;
  // Clamped, because the initial speed can come from a goal with a higher maximum. Later changes
  // of the prop are ignored.
  const [selectedSpeed, setSelectedSpeed] = useState(() => clampSpeed(initialSpeed, maxSpeed));
  const speed = useSharedValue(selectedSpeed);
  // Starts at 1 instead of 0, so that the division in the gesture is defined before the track has
  // been measured.
  const trackWidth = useSharedValue(1);

  const unit = WeightUtils.getUnit(t, isMetric);
  const optimal = { fill: colors.success, text: colors.textSuccess };
  const suboptimal = { fill: colors.highlight, text: colors.textHighlight };
  // `optimal` and `recommended` look the same, as do `slow` and `fast`; they differ in their
  // labels.
  const ratingColors: Record<SpeedRating, { fill: string; text: string }> = {
    slow: suboptimal,
    optimal,
    fast: suboptimal,
    recommended: optimal,
    dangerous: { fill: colors.danger, text: colors.textDanger },
  };
  const getRatingLabel = (key: SpeedRating) => t(`onboarding.pagesUpdated.speed.${key}`);

  // The only React state that changes while dragging.
  const [rating, setRating] = useState(() => getSpeedRating(selectedSpeed, isGain));
  // Derives the rating on the UI thread and sets the state when it changes, so a drag within one
  // rating causes no render.
  useAnimatedReaction(
    () => getSpeedRating(speed.get(), isGain),
    (next, previous) => {
      if (next !== previous) scheduleOnRN(setRating, next);
    },
  );
  const speedText = useDerivedValue(() => `${toDisplaySpeed(speed.get(), isMetric)} ${unit}`);
  // Maps the allowed range to 0 to 1. With a minimum of 0.1 and a maximum of 1.5, a speed of 0.8
  // gives 0.7 / 1.4 = 0.5, the middle of the track.
  const fraction = useDerivedValue(() => (speed.get() - MIN_SPEED) / (maxSpeed - MIN_SPEED));
  const fillStyle = useAnimatedStyle(() => ({ width: `${100 * fraction.get()}%` }));

  // Confirms a choice for this component and the caller. It doesn't touch the shared value, so
  // callers have to set that themselves.
  function select(next: number) {
    setSelectedSpeed(next);
    onSelected(next);
  }

  const pan = Gesture.Pan()
    .hitSlop(16)
    .onChange(({ changeX }) => {
      // Converts pixels to speed, with the full track covering the full range: 40 pixels on a
      // track of 280 with a range of 1.4 change the speed by 0.2.
      const change = (dragDirection * changeX * (maxSpeed - MIN_SPEED)) / trackWidth.get();
      // Clamping each small change lets the thumb turn back at once after the finger has gone past
      // an end. The value isn't rounded here, because slow drags would otherwise get stuck.
      speed.set(clampSpeed(speed.get() + change, maxSpeed));
    })
    .onEnd(() => {
      // `select` sets React state, so it can't be called directly on the UI thread. The thumb
      // keeps its exact position, while the confirmed speed has one decimal.
      scheduleOnRN(select, round(speed.get(), 1));
    });

  function stepBy(steps: number) {
    // Starts from the confirmed speed. Rounding removes floating-point errors: 0.7 + 0.1 is
    // slightly less than 0.8 and would otherwise add up over several steps.
    const next = round(clampSpeed(selectedSpeed + steps * STEP, maxSpeed), 1);
    // Moves the thumb and updates the number, which don't depend on React state.
    speed.set(next);
    select(next);
  }

  const adjustableProps = useAdjustableProps(stepBy, { isHorizontal: true });

  // The visible texts are hidden from screen readers, because the adjustable row reports the same
  // rating and speed as its value. That value is based on `selectedSpeed`, so it changes on
  // release and not during a drag.
  return (
    <View style={[styles.block, style]}>
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      <View aria-hidden style={styles.texts}>
        <AutoSizeText style={[styles.text, { color: ratingColors[rating].text }]}>
          {getRatingLabel(rating)}
        </AutoSizeText>
        <ReanimatedText
          text={speedText}
          style={[styles.text, { color: ratingColors[rating].text }]}
        />
      </View>
      <View
        accessible
        tabIndex={0}
        accessibilityRole="adjustable"
        accessibilityLabel={title}
        accessibilityHint={t('accessibility.onboardingSpeedSliderHint')}
        aria-valuemin={MIN_SPEED}
        aria-valuemax={maxSpeed}
        aria-valuenow={selectedSpeed}
        aria-valuetext={`${getRatingLabel(getSpeedRating(selectedSpeed, isGain))}, ${toDisplaySpeed(selectedSpeed, isMetric)} ${unit}`}
        {...adjustableProps}
        style={styles.row}
      >
        <RndFastImage source={Images.animations.turtle} style={styles.animal} />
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
        <RndFastImage source={Images.animations.rabbit} style={styles.animal} />
      </View>
    </View>
  );
}

const THUMB_SIZE = 28;
const TRACK_HEIGHT = 4;

/**
 * The thumb is a child of the fill and moves with its end. Its offsets centre it there: -14 at the
 * end, and (4 - 28) / 2 = -12 at the top.
 */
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
  track: { flex: 1, height: TRACK_HEIGHT, borderRadius: TRACK_HEIGHT / 2 },
  fill: { height: TRACK_HEIGHT, borderRadius: TRACK_HEIGHT / 2 },
  thumb: {
    position: 'absolute',
    top: (TRACK_HEIGHT - THUMB_SIZE) / 2,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    end: -THUMB_SIZE / 2,
    borderRadius: THUMB_SIZE / 2,
    boxShadow: '0 6px 9px rgba(0, 0, 0, 0.12)',
  },
});
