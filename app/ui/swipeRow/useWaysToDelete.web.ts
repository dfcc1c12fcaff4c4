import { type RowMotion } from './rowMotion';
import { OPEN_PULL } from './useSwipeAside';

/** For those who can't pull a row aside: the Tab key finds its delete button, and opens it. */
export const useWaysToDelete = ({ pulled }: RowMotion) => ({
  buttonEvents: { onFocus: () => pulled.set(OPEN_PULL), onBlur: () => pulled.set(0) },
});
