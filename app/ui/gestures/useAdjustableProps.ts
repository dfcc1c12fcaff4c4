import { type ViewProps } from 'react-native';

/** Makes an element adjustable by screen reader gestures. */
export const useAdjustableProps = (
  step: (change: number) => void,
  _?: { isHorizontal: boolean },
): ViewProps => ({
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent: { actionName } }) =>
    step(actionName === 'increment' ? 1 : -1),
});
