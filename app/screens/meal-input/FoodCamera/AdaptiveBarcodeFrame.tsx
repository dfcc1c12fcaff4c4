import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { SCREEN_WIDTH } from '@/framework/utils/screen';

const MARGIN = 18;
const LINE_LENGTH = 18;
const RADIUS = 18;
const LINE_WIDTH = 4;
/** Outline that keeps the corners visible on a white plate. */
const OUTLINE_WIDTH = 1;
const STROKE = LINE_WIDTH + 2 * OUTLINE_WIDTH;
const SIDE = SCREEN_WIDTH - 2 * MARGIN;
const CORNER = LINE_LENGTH + RADIUS;
const DURATION_MS = 200;

const arc = `A${RADIUS} ${RADIUS} 0 0 1`;
const TOP_CORNERS =
  `M0 ${CORNER}V${RADIUS}${arc} ${RADIUS} 0H${CORNER}` +
  `M${SIDE - CORNER} 0H${SIDE - RADIUS}${arc} ${SIDE} ${RADIUS}V${CORNER}`;

function Corners() {
  return (
    <Svg
      aria-hidden
      width={SIDE + STROKE}
      height={CORNER + STROKE}
      viewBox={`${-STROKE / 2} ${-STROKE / 2} ${SIDE + STROKE} ${CORNER + STROKE}`}
    >
      <Path d={TOP_CORNERS} stroke="#00000033" strokeWidth={STROKE} fill="none" />
      <Path d={TOP_CORNERS} stroke="#FFFFFF" strokeWidth={LINE_WIDTH} fill="none" />
    </Svg>
  );
}

function useCornerStyles(isCameraMode: boolean) {
  const inset = isCameraMode ? 0 : SIDE / 4;
  const animatedInset = useSharedValue(inset);
  useEffect(() => {
    animatedInset.set(withTiming(inset, { duration: DURATION_MS }));
  }, [animatedInset, inset]);

  const top = useAnimatedStyle(() => ({ transform: [{ translateY: animatedInset.get() }] }));
  const bottom = useAnimatedStyle(() => ({
    transform: [{ translateY: -animatedInset.get() }, { rotate: '180deg' }],
  }));
  return { top, bottom };
}

/** Frame for the food: a square in camera mode, half as high in barcode mode. */
export function AdaptiveBarcodeFrame({ isCameraMode }: { isCameraMode: boolean }) {
  const { top, bottom } = useCornerStyles(isCameraMode);

  return (
    <View pointerEvents="none" style={styles.frame}>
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
  frame: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIDE + STROKE,
    height: SIDE + STROKE,
    justifyContent: 'space-between',
  },
});
