import { useEffect, useRef } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedScrollHandler, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getAddMealButtonExpansionRange, getSnapOffset } from './getAddMealButtonExpansionRange';
import { useScrollEnd } from './useScrollEnd';

/** Space for the button below the last card. */
export const CONTENT_BOTTOM_PADDING = 150;

/** After a faster drag, the content keeps scrolling, and snaps when that ends. */
const ADD_MEAL_BUTTON_SNAP_MAX_DRAG_VELOCITY = 0.2;
const ADD_MEAL_BUTTON_SNAP_DELAY = 80;
/** Animations of added and removed rows end within this time. */
const CONTENT_SETTLE_DELAY = 400;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Connects the button to a scroll view, which needs a `scrollEventThrottle` of 16. */
export function useAddMealButtonScroll() {
  const contentBottomPadding = useSafeAreaInsets().bottom + CONTENT_BOTTOM_PADDING;
  const scrollViewRef = useRef<Animated.ScrollView>(null);
  const snapTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const scrollOffset = useSharedValue(0);
  const contentHeight = useSharedValue(0);
  const scrollViewportHeight = useSharedValue(0);
  const waterIntakeHeight = useSharedValue(0);

  const expansionRange = useDerivedValue(() =>
    getAddMealButtonExpansionRange({
      maxScrollOffset: contentHeight.get() - scrollViewportHeight.get(),
      scrollViewportHeight: scrollViewportHeight.get(),
      // The water card is the last one, so its position follows from the content height.
      waterIntakeY: contentHeight.get() - contentBottomPadding - waterIntakeHeight.get(),
      waterIntakeHeight: waterIntakeHeight.get(),
      contentBottomPadding,
    }),
  );

  const handleScroll = useAnimatedScrollHandler(
    ({ contentOffset, contentSize, layoutMeasurement }) => {
      const max = Math.max(0, contentSize.height - layoutMeasurement.height);
      scrollOffset.set(Math.min(Math.max(contentOffset.y, 0), max));
      contentHeight.set(contentSize.height);
      scrollViewportHeight.set(layoutMeasurement.height);
    },
  );

  function snap() {
    const y = getSnapOffset(scrollOffset.get(), expansionRange.get());
    if (y !== undefined) scrollViewRef.current?.scrollTo({ y, animated: true });
  }

  const cancelSnap = () => clearTimeout(snapTimer.current);
  useEffect(() => () => clearTimeout(snapTimer.current), []);

  function scheduleSnap(delay: number) {
    cancelSnap();
    snapTimer.current = setTimeout(snap, delay);
  }

  useScrollEnd(scrollViewRef, snap);

  return {
    scrollViewRef,
    scrollOffset,
    expansionRange,
    handleScroll,
    handleScrollEndDrag({ nativeEvent }: ScrollEvent) {
      const velocity = Math.abs(nativeEvent.velocity?.y ?? 0);
      if (velocity > ADD_MEAL_BUTTON_SNAP_MAX_DRAG_VELOCITY) return;
      scheduleSnap(ADD_MEAL_BUTTON_SNAP_DELAY);
    },
    handleMomentumScrollBegin: cancelSnap,
    handleMomentumScrollEnd() {
      cancelSnap();
      snap();
    },
    /** Logging or deleting a meal moves the water card without a scroll event. */
    handleContentSizeChange(_width: number, height: number) {
      // Hidden screens report a height of 0.
      if (!height) return;
      contentHeight.set(height);
      scheduleSnap(CONTENT_SETTLE_DELAY);
    },
    handleViewportLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      if (layout.height) scrollViewportHeight.set(layout.height);
    },
    handleWaterIntakeLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      if (layout.height) waterIntakeHeight.set(layout.height);
    },
  };
}
