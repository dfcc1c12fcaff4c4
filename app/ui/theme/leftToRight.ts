import { type ViewStyle } from 'react-native';

/**
 * What is read or plays from the left in every language. Not from `StyleSheet.create`, whose
 * development build for browsers takes a direction for a slip and drops it.
 */
export const leftToRight: ViewStyle = { direction: 'ltr' };
