import { type ViewProps } from 'react-native';

/** A mouse sends no touches, only pointer events; a finger sends both. */
export const getTouchHandlers = (onDown: () => void, onUp: () => void): ViewProps => ({
  onPointerDown: onDown,
  onPointerUp: onUp,
  onPointerCancel: onUp,
  onPointerLeave: onUp,
});
