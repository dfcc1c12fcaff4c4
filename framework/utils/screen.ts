import { Dimensions } from 'react-native';

/** Size in points at launch. */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window');
