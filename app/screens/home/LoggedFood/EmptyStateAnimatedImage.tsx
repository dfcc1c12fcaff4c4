import { Image } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Pictures } from '@/app/assets/pictures';

const { empty1, empty2, empty3, empty4, empty5 } = Pictures.home;
const PICTURES = [empty1, empty2, empty3, empty4, empty5];

const POP = { mass: 1, damping: 9, stiffness: 140 };

const styles = StyleSheet.create({
  box: { width: 81, height: 81 },
  image: { width: '100%', height: '100%' },
});

/** Picks a random image, and animates it once it has loaded. */
function useRandomImage(picturesCount: number) {
  const [index] = useState(() => Math.floor(Math.random() * picturesCount));
  const shown = useSharedValue(0);

  return {
    index,
    handleLoad: () => shown.set(withSpring(1, POP)),
    popStyle: useAnimatedStyle(() => ({
      opacity: Math.min(1, shown.get() * 2),
      transform: [{ scale: 0.5 + shown.get() / 2 }, { rotate: `${(1 - shown.get()) * -24}deg` }],
    })),
  };
}

export function EmptyStateAnimatedImage({ style }: { style?: StyleProp<ViewStyle> }) {
  const { index, handleLoad, popStyle } = useRandomImage(PICTURES.length);

  return (
    <Animated.View style={[style, styles.box, popStyle]}>
      <Image
        source={PICTURES[index]}
        contentFit="contain"
        onLoad={handleLoad}
        style={styles.image}
      />
    </Animated.View>
  );
}
