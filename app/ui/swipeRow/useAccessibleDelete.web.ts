import { type RowSwipeState } from './rowMotion';
import { OPEN_PULL } from './useSwipeGesture';

/** For those who can't pull a row aside: the Tab key finds its delete button, and opens it. */
export const useAccessibleDelete = ({ swipeOffset }: RowSwipeState) => ({
  buttonEvents: { onFocus: () => swipeOffset.set(OPEN_PULL), onBlur: () => swipeOffset.set(0) },
});
