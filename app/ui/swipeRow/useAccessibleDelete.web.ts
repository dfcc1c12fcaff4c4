import { type RowSwipeState } from './rowMotion';
import { OPEN_PULL } from './useSwipeGesture';

/** Alternative to swiping: focusing the delete button with the Tab key reveals it. */
export const useAccessibleDelete = ({ swipeOffset }: RowSwipeState) => ({
  buttonEvents: { onFocus: () => swipeOffset.set(OPEN_PULL), onBlur: () => swipeOffset.set(0) },
});
