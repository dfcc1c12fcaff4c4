import { type RowSwipeState } from './rowMotion';
import { OPEN_PULL } from './useSwipeGesture';

/**
 * Alternative to swiping: the delete button can be focused with the Tab key and then slides into
 * view.
 */
export const useAccessibleDelete = ({ swipeOffset }: RowSwipeState) => ({
  buttonEvents: { onFocus: () => swipeOffset.set(OPEN_PULL), onBlur: () => swipeOffset.set(0) },
});
