import { Image } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Images } from '@/app/assets/images';

const { empty1, empty2, empty3, empty4, empty5 } = Images.home;
const IMAGES = [empty1, empty2, empty3, empty4, empty5];

const POP_ANIMATION = { mass: 1, damping: 9, stiffness: 140 };

const styles = StyleSheet.create({
  box: { width: 81, height: 81 },
  image: { width: '100%', height: '100%' },
});

function useRandomImage(imagesCount: number) {
  const [index] = useState(() => Math.floor(Math.random() * imagesCount));
  const popProgress = useSharedValue(0);

  return {
    index,
    handleLoad: () => popProgress.set(withSpring(1, POP_ANIMATION)),
    popStyle: useAnimatedStyle(() => ({
      opacity: Math.min(1, popProgress.get() * 2),
      transform: [
        { scale: 0.5 + popProgress.get() / 2 },
        { rotate: `${(1 - popProgress.get()) * -24}deg` },
      ],
    })),
  };
}

export function EmptyStateAnimatedImage({ style }: { style?: StyleProp<ViewStyle> }) {
  const { index, handleLoad, popStyle } = useRandomImage(IMAGES.length);

  return (
    <Animated.View style={[style, styles.box, popStyle]}>
      <Image source={IMAGES[index]} contentFit="contain" onLoad={handleLoad} style={styles.image} />
    </Animated.View>
  );
}
