import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { SCREEN_WIDTH } from '@/framework/utils/screen';

const MARGIN = 18;
const LEG = 18;
const RADIUS = 18;
const WEIGHT = 4;
/** Outline that keeps the corners visible on a white plate. */
const RIM = 1;
const STROKE = WEIGHT + 2 * RIM;
const SIDE = SCREEN_WIDTH - 2 * MARGIN;
const CORNER = LEG + RADIUS;
const DURATION = 200;

const arc = `A${RADIUS} ${RADIUS} 0 0 1`;
const TOP_CORNERS =
  `M0 ${CORNER}V${LEG}${arc} ${LEG} 0H${CORNER}` +
  `M${SIDE - CORNER} 0H${SIDE - LEG}${arc} ${SIDE} ${LEG}V${CORNER}`;

function Corners() {
  return (
    <Svg
      aria-hidden
      width={SIDE + STROKE}
      height={CORNER + STROKE}
      viewBox={`${-STROKE / 2} ${-STROKE / 2} ${SIDE + STROKE} ${CORNER + STROKE}`}
    >
      <Path d={TOP_CORNERS} stroke="#00000033" strokeWidth={STROKE} fill="none" />
      <Path d={TOP_CORNERS} stroke="#FFFFFF" strokeWidth={WEIGHT} fill="none" />
    </Svg>
  );
}

/** Moves the corners together for barcodes. */
function useCornerStyles(isCameraMode: boolean) {
  const inset = isCameraMode ? 0 : SIDE / 4;
  const drawn = useSharedValue(inset);
  useEffect(() => {
    drawn.set(withTiming(inset, { duration: DURATION }));
  }, [drawn, inset]);

  const top = useAnimatedStyle(() => ({ transform: [{ translateY: drawn.get() }] }));
  const bottom = useAnimatedStyle(() => ({
    transform: [{ translateY: -drawn.get() }, { rotate: '180deg' }],
  }));
  return { top, bottom };
}

/** Frame for the food: a square for photos, half as high for barcodes. */
export function AdaptiveBarcodeFrame({ isCameraMode }: { isCameraMode: boolean }) {
  const { top, bottom } = useCornerStyles(isCameraMode);

  return (
    <View pointerEvents="none" style={styles.aim}>
      <Animated.View style={top}>
        <Corners />
      </Animated.View>
      <Animated.View style={bottom}>
        <Corners />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  aim: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIDE + STROKE,
    height: SIDE + STROKE,
    justifyContent: 'space-between',
  },
});
