import { type ViewProps } from 'react-native';

/** Steps through values by a screen reader's gestures. */
export const useAdjustableProps = (
  step: (by: number) => void,
  _?: { isHorizontal: boolean },
): ViewProps => ({
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent: { actionName } }) =>
    step(actionName === 'increment' ? 1 : -1),
});
