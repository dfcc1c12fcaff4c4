import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

const COLLAPSE_MS = 300;

export interface RowSwipeState {
  /** Horizontal offset in points. */
  swipeOffset: SharedValue<number>;
  /** True if the last touch was a swipe, so that press handlers can ignore it. */
  isSwipe: SharedValue<boolean>;
  /** Progress of the collapse animation, 0 to 1. */
  collapse: SharedValue<number>;
}

export const useRowSwipeState = (): RowSwipeState => ({
  swipeOffset: useSharedValue(0),
  isSwipe: useSharedValue(false),
  collapse: useSharedValue(0),
});

/** Collapses a row before its record is deleted. */
export function collapseRow({ collapse }: RowSwipeState, onCollapsed: () => void) {
  collapse.set(withTiming(1, { duration: COLLAPSE_MS }));
  setTimeout(onCollapsed, COLLAPSE_MS);
}
