import { type ViewProps } from 'react-native';

/** Uses pointer events, since mice don't fire touch events. */
export const getTouchHandlers = (onDown: () => void, onUp: () => void): ViewProps => ({
  onPointerDown: onDown,
  onPointerUp: onUp,
  onPointerCancel: onUp,
  onPointerLeave: onUp,
});
