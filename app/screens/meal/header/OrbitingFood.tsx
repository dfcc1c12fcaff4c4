import { Image, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface OrbitingFoodProps {
  image: number;
  /** Position on the ring, from 0 to 1. */
  position: number;
  count: number;
  /** Number of foods by which the ring has rotated. `count` is a full turn. */
  rotation: SharedValue<number>;
}

const SIZE = 128;
const RADIUS = 132;
const RING_HEIGHT = 64;

/** Food on a ring in perspective: small at the back, large in front. */
export function OrbitingFood({ image, position, count, rotation }: OrbitingFoodProps) {
  const style = useAnimatedStyle(() => {
    const angle = 2 * Math.PI * (position - rotation.get() / count);
    const nearness = (Math.cos(angle) + 1) / 2;
    return {
      opacity: 0.4 + 0.6 * nearness,
      zIndex: Math.round(nearness * 10),
      transform: [
        { translateX: Math.sin(angle) * RADIUS },
        { translateY: (nearness - 1) * RING_HEIGHT },
        { scale: 0.3 + 0.7 * nearness * nearness * nearness },
        { rotate: `${Math.sin(angle) * 20}deg` },
      ],
    };
  });

  return (
    <Animated.View style={[styles.food, style]}>
      <Image source={image} resizeMode="contain" style={styles.image} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  food: { position: 'absolute', width: SIZE, height: SIZE },
  image: { width: SIZE, height: SIZE },
});
