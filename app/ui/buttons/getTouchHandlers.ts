import { type ViewProps } from 'react-native';

/** Reports touch start and end without capturing the touch from its children. */
export const getTouchHandlers = (onDown: () => void, onUp: () => void): ViewProps => ({
  onTouchStart: onDown,
  onTouchEnd: onUp,
  onTouchCancel: onUp,
});
