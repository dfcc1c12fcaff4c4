import { makeMutable, type SharedValue, withTiming } from 'react-native-reanimated';

const FOLD_DURATION = 300;

export interface RowSwipeState {
  /** How far the row is pulled aside, in points. */
  swipeOffset: SharedValue<number>;
  /** The last touch moved the row, so it was no tap. */
  isSwipe: SharedValue<boolean>;
  /** From 0 to 1, how far a deleted row has folded up. */
  collapse: SharedValue<number>;
}

const motions = new WeakMap<object, RowSwipeState>();

/** Belongs to the record that the row shows, since rows come and go with the scroll. */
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

/** Lets a row vanish before its record does. */
export function collapseRow({ collapse }: RowSwipeState, onFolded: () => void) {
  collapse.set(withTiming(1, { duration: FOLD_DURATION }));
  setTimeout(onFolded, FOLD_DURATION);
}
