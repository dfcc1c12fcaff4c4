import { type ViewProps } from 'react-native';

/** Mice don't fire touch events, so the browser uses pointer events. */
export const getTouchHandlers = (onDown: () => void, onUp: () => void): ViewProps => ({
  onPointerDown: onDown,
  onPointerUp: onUp,
  onPointerCancel: onUp,
  onPointerLeave: onUp,
});
