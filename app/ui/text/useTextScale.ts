import { useWindowDimensions } from 'react-native';
import { textZoom } from '@/platform/device/textZoom';

const LARGE = 1.25;

/** How much larger than usual the person reads. */
export const useTextScale = () => useWindowDimensions().fontScale * textZoom;

/** Whether texts are so large that what usually stands beside them goes below. */
export const useIsLargeText = () => useTextScale() > LARGE;
