/*
 * Drives a sheet with two shared values, its measured height and its offset from the open
 * position. The first layout starts the opening, a pan gesture moves the offset with the finger,
 * and `isClosing` sends it down by the full height. Panel and backdrop styles both follow these
 * values, so the dimming matches the position.
 */
import { useEffect, useEffectEvent } from 'react';
import { type LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const OPENING = { duration: 320, easing: Easing.out(Easing.cubic) };
const CLOSING = { duration: 220, easing: Easing.in(Easing.quad) };
/**
 * Clamped, so the sheet doesn't spring above its open position.
 */
const SNAP_BACK = { damping: 30, stiffness: 320, overshootClamping: true };

const CLOSING_VELOCITY = 700;
/** Dragging a sheet down by this distance closes it. Low sheets use a fraction of their height. */
const CLOSING_DISTANCE = 120;
/**
 * A sheet 200 high closes beyond 70. From a height of about 343 the fixed 120 is the smaller
 * limit.
 */
const CLOSING_FRACTION = 0.35;

interface SheetAnimationOptions {
  isClosing: boolean;
  /** Scrollable content needs vertical drags itself, so only the handle moves the sheet. */
  isScrollable: boolean;
  backdropOpacity: number;
  onSwipeDown: () => void;
  onClosed: () => void;
}

/** Opening, dragging and closing animation of a sheet. Runs on the UI thread. */
export function useSheetAnimation({
  isClosing,
  isScrollable,
  backdropOpacity,
  onSwipeDown,
  onClosed,
}: SheetAnimationOptions) {
  // Stays 0 until the first layout, which hides panel and backdrop until the sheet can be placed.
  const height = useSharedValue(0);
  /** Distance from the open position. */
  const offset = useSharedValue(0);
  // Calls the latest `onClosed` without making it a dependency, which would restart the closing
  // animation whenever the callback changes.
  const reportClosed = useEffectEvent(onClosed);

  function handleLayout({ nativeEvent }: LayoutChangeEvent) {
    const isFirst = height.get() === 0;
    height.set(nativeEvent.layout.height);
    // Later layouts, such as after a content change, update the height without replaying the
    // opening.
    if (!isFirst) return;
    // Puts the sheet a full height down first, so that the animation has somewhere to start.
    offset.set(nativeEvent.layout.height);
    offset.set(withTiming(0, OPENING));
  }

  useEffect(() => {
    if (!isClosing) {
      // Handles reopening during the closing animation. On mount the height is still 0, and
      // `handleLayout` does the opening.
      if (height.get() > 0) offset.set(withTiming(0, OPENING));
      return;
    }
    const handleEnd = () => reportClosed();
    offset.set(
      withTiming(height.get(), CLOSING, finished => {
        // An interrupted animation, for example by reopening, isn't finished and must not report
        // the sheet as closed.
        if (finished) scheduleOnRN(handleEnd);
      }),
    );
  }, [isClosing, height, offset]);

  // Creates a new gesture per call, since two detectors can't share one. It starts after 10
  // downwards and gives up after 16 sideways or upwards.
  const createPan = () =>
    Gesture.Pan()
      .activeOffsetY(10)
      .failOffsetX([-16, 16])
      .failOffsetY(-16)
      .onUpdate(({ translationY }) => offset.set(Math.max(0, translationY)))
      .onEnd(({ translationY, velocityY }) => {
        const isFlick = velocityY > CLOSING_VELOCITY;
        const closingDistance = Math.min(CLOSING_DISTANCE, height.get() * CLOSING_FRACTION);
        // A sheet dragged far but moving up on release snaps back.
        const isFar = translationY > closingDistance && velocityY >= 0;
        // The offset stays where the finger left it, and the closing animation continues from
        // there.
        if (isFlick || isFar) scheduleOnRN(onSwipeDown);
        else offset.set(withSpring(0, SNAP_BACK));
      });

  const panelStyle = useAnimatedStyle(() => ({
    opacity: height.get() > 0 ? 1 : 0,
    transform: [{ translateY: offset.get() }],
  }));
  // Dragged down by half its height, a sheet with an opacity of 0.4 has 0.2 left. The check also
  // prevents a division by 0.
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: height.get() > 0 ? backdropOpacity * (1 - offset.get() / height.get()) : 0,
  }));

  // Exactly one of the two gestures is enabled at a time.
  const panelGesture = createPan().enabled(!isScrollable);
  const dragHandleGesture = createPan().enabled(isScrollable);

  const isFullyOpen = () => height.get() > 0 && offset.get() === 0;

  return { panelGesture, dragHandleGesture, handleLayout, panelStyle, backdropStyle, isFullyOpen };
}
