import { type ViewProps } from 'react-native';

/** Hides a view from the focus and screen readers while it keeps its space in the layout. */
export const useInertProps = (isHidden: boolean): ViewProps => ({
  accessibilityElementsHidden: isHidden,
  importantForAccessibility: isHidden ? 'no-hide-descendants' : 'auto',
});
