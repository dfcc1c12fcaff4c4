import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {
  cancelAnimation,
  Easing,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { leftToRight } from '@/app/ui/theme';
import { countImages, SceneLayerView, type SceneLayer } from './SceneLayerView';

export interface Scene {
  size: readonly [width: number, height: number];
  durationMs: number;
  loop?: boolean;
  layers: readonly SceneLayer[];
}

export interface SceneAnimationHandle {
  play: () => void;
  rewind: () => void;
}

interface SceneAnimationProps {
  scene: Scene;
  ref?: Ref<SceneAnimationHandle>;
  speed?: number;
  /** If false, the animation waits for `play`. */
  autoPlay?: boolean;
  /** Fills the view and crops the edges, like `contentFit="cover"`. */
  fillsContainer?: boolean;
  /** Called when all images have loaded. */
  onLoad?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function SceneAnimation({
  scene,
  ref,
  speed = 1,
  autoPlay = true,
  fillsContainer = false,
  onLoad,
  style,
}: SceneAnimationProps) {
  const { size, durationMs, loop = false, layers } = scene;
  const [width, height] = size;
  const [scale, setScale] = useState(0);
  const time = useSharedValue(0);
  const pendingImages = useRef(countImages(layers));

  function play() {
    const timing = withTiming(durationMs, { duration: durationMs / speed, easing: Easing.linear });
    time.set(0);
    time.set(loop ? withRepeat(timing, -1) : timing);
  }
  function rewind() {
    cancelAnimation(time);
    time.set(0);
  }
  useImperativeHandle(ref, () => ({ play, rewind }));

  function handleLoad() {
    if (autoPlay) play();
    onLoad?.();
  }
  function handleImageLoad() {
    pendingImages.current -= 1;
    if (pendingImages.current === 0) handleLoad();
  }
  useEffect(() => {
    if (pendingImages.current === 0) handleLoad();
    return () => cancelAnimation(time);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- on mount only
  }, []);

  function updateScale({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const scales = [layout.width / width, layout.height / height];
    setScale(fillsContainer ? Math.max(...scales) : Math.min(...scales));
  }

  return (
    <View
      aria-hidden
      pointerEvents="none"
      // Scenes aren't mirrored in right-to-left layouts.
      style={[styles.frame, leftToRight, fillsContainer && styles.cropped, style]}
      onLayout={updateScale}
    >
      <View style={{ width, height, transform: [{ scale }] }}>
        {layers.map((layer, index) => (
          <SceneLayerView key={index} layer={layer} time={time} onImageLoad={handleImageLoad} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  cropped: { overflow: 'hidden' },
});
