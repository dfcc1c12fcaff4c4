import { type ViewProps } from 'react-native';

/** Steps through values by a screen reader's gestures. */
export const useStepEvents = (step: (by: number) => void, _?: { isLevel: boolean }): ViewProps => ({
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent: { actionName } }) =>
    step(actionName === 'increment' ? 1 : -1),
});
