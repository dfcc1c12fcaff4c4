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

const RISE = { duration: 320, easing: Easing.out(Easing.cubic) };
const FALL = { duration: 220, easing: Easing.in(Easing.quad) };
const SETTLE = { damping: 30, stiffness: 320, overshootClamping: true };

const CLOSING_VELOCITY = 700;
/** Dragging a sheet down by this distance closes it. Low sheets use a fraction of their height. */
const CLOSING_DISTANCE = 120;
const CLOSING_SHARE = 0.35;

interface SheetMotion {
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
}: SheetMotion) {
  const height = useSharedValue(0);
  /** Distance from the open position. */
  const offset = useSharedValue(0);
  const reportGone = useEffectEvent(onClosed);

  function handleLayout({ nativeEvent }: LayoutChangeEvent) {
    const isFirst = height.get() === 0;
    height.set(nativeEvent.layout.height);
    if (!isFirst) return;
    offset.set(nativeEvent.layout.height);
    offset.set(withTiming(0, RISE));
  }

  useEffect(() => {
    if (!isClosing) {
      if (height.get() > 0) offset.set(withTiming(0, RISE));
      return;
    }
    const end = () => reportGone();
    offset.set(
      withTiming(height.get(), FALL, finished => {
        if (finished) scheduleOnRN(end);
      }),
    );
  }, [isClosing, height, offset]);

  const createPan = () =>
    Gesture.Pan()
      .activeOffsetY(10)
      .failOffsetX([-16, 16])
      .failOffsetY(-16)
      .onUpdate(({ translationY }) => offset.set(Math.max(0, translationY)))
      .onEnd(({ translationY, velocityY }) => {
        const isThrown = velocityY > CLOSING_VELOCITY;
        const farEnough = Math.min(CLOSING_DISTANCE, height.get() * CLOSING_SHARE);
        const isFar = translationY > farEnough && velocityY >= 0;
        if (isThrown || isFar) scheduleOnRN(onSwipeDown);
        else offset.set(withSpring(0, SETTLE));
      });

  const panelStyle = useAnimatedStyle(() => ({
    opacity: height.get() > 0 ? 1 : 0,
    transform: [{ translateY: offset.get() }],
  }));
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: height.get() > 0 ? backdropOpacity * (1 - offset.get() / height.get()) : 0,
  }));

  const panelPan = createPan().enabled(!isScrollable);
  const handlePan = createPan().enabled(isScrollable);

  const isFullyOpen = () => height.get() > 0 && offset.get() === 0;

  return { panelPan, handlePan, handleLayout, panelStyle, backdropStyle, isFullyOpen };
}
