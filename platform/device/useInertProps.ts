import { type ViewProps } from 'react-native';

/** The props of a view that keeps its place while it can't be seen, and is then neither read nor focused. */
export const useInertProps = (isUnseen: boolean): ViewProps => ({
  accessibilityElementsHidden: isUnseen,
  importantForAccessibility: isUnseen ? 'no-hide-descendants' : 'auto',
});
