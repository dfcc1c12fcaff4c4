import { makeMutable, type SharedValue, withTiming } from 'react-native-reanimated';

const FOLD_DURATION = 300;

export interface RowSwipeState {
  /** Horizontal offset in points. */
  swipeOffset: SharedValue<number>;
  /** True if the last touch was a swipe, so that press handlers can ignore it. */
  isSwipe: SharedValue<boolean>;
  /** Progress of the collapse animation, 0 to 1. */
  collapse: SharedValue<number>;
}

const motions = new WeakMap<object, RowSwipeState>();

/** Stored per record, since list rows are recycled. */
export function getRowSwipeState(record: object): RowSwipeState {
  const known = motions.get(record);
  if (known) return known;
  const motion = {
    swipeOffset: makeMutable(0),
    isSwipe: makeMutable(false),
    collapse: makeMutable(0),
  };
  motions.set(record, motion);
  return motion;
}

/** Collapses a row before its record is deleted. */
export function collapseRow({ collapse }: RowSwipeState, onFolded: () => void) {
  collapse.set(withTiming(1, { duration: FOLD_DURATION }));
  setTimeout(onFolded, FOLD_DURATION);
}
