import { type ViewProps } from 'react-native';

/** Hears a finger come and go without taking the press from what lies inside. */
export const getTouchHandlers = (onDown: () => void, onUp: () => void): ViewProps => ({
  onTouchStart: onDown,
  onTouchEnd: onUp,
  onTouchCancel: onUp,
});
