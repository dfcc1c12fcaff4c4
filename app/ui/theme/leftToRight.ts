import { type ViewStyle } from 'react-native';

/**
 * Keeps content left to right in every language. Not created with `StyleSheet.create`, whose
 * development build for browsers drops `direction`.
 */
export const leftToRight: ViewStyle = { direction: 'ltr' };
