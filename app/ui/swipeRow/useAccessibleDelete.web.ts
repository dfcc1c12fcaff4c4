import { useId } from 'react';
import { type RowSwipeState } from './rowSwipeState';
import { OPEN_OFFSET } from './useSwipeGesture';

/** Alternative to swiping: focusing the delete button with the Tab key reveals it. */
export function useAccessibleDelete({ swipeOffset }: RowSwipeState) {
  const id = useId();
  return {
    // The same as `TextGroup`.
    textProps: { id, role: 'img', 'aria-labelledby': id } as const,
    deleteAreaProps: {
      onFocus: () => swipeOffset.set(OPEN_OFFSET),
      onBlur: () => swipeOffset.set(0),
    },
  };
}
