import { type ViewStyle } from 'react-native';

/** Not created with `StyleSheet.create`, whose development build for browsers drops `direction`. */
export const leftToRight: ViewStyle = { direction: 'ltr' };
