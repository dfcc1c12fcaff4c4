import { type RowSwipeState } from './rowSwipeState';
import { OPEN_OFFSET } from './useSwipeGesture';

/** Alternative to swiping: focusing the delete button with the Tab key reveals it. */
export const useAccessibleDelete = ({ swipeOffset }: RowSwipeState) => ({
  deleteAreaProps: {
    onFocus: () => swipeOffset.set(OPEN_OFFSET),
    onBlur: () => swipeOffset.set(0),
  },
});
