import { makeMutable, type SharedValue, withTiming } from 'react-native-reanimated';

const COLLAPSE_MS = 300;

export interface RowSwipeState {
  /** Horizontal offset in points. */
  swipeOffset: SharedValue<number>;
  /** True if the last touch was a swipe, so that press handlers can ignore it. */
  isSwipe: SharedValue<boolean>;
  /** Progress of the collapse animation, 0 to 1. */
  collapse: SharedValue<number>;
}

const swipeStates = new WeakMap<object, RowSwipeState>();

/** Stored per record, since list rows are recycled. */
export function getRowSwipeState(record: object): RowSwipeState {
  const existing = swipeStates.get(record);
  if (existing) return existing;
  const swipeState = {
    swipeOffset: makeMutable(0),
    isSwipe: makeMutable(false),
    collapse: makeMutable(0),
  };
  swipeStates.set(record, swipeState);
  return swipeState;
}

/** Collapses a row before its record is deleted. */
export function collapseRow({ collapse }: RowSwipeState, onCollapsed: () => void) {
  collapse.set(withTiming(1, { duration: COLLAPSE_MS }));
  setTimeout(onCollapsed, COLLAPSE_MS);
}
