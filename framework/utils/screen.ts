import { Dimensions } from 'react-native';

/** The window's size in points when the app started. */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window');
