import { createContext, type RefObject } from 'react';

/**
 * What is typed into a focused field of the result and not yet part of the meal. The field puts a
 * function here that applies it at once and tells whether it could; saving calls it first.
 */
export const PendingEditContext = createContext<RefObject<(() => boolean) | null>>({
  current: null,
});
