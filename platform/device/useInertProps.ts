import { type ViewProps } from 'react-native';

/** Hides a view from the focus and screen readers while it keeps its space in the layout. */
export const useInertProps = (isUnseen: boolean): ViewProps => ({
  accessibilityElementsHidden: isUnseen,
  importantForAccessibility: isUnseen ? 'no-hide-descendants' : 'auto',
});
