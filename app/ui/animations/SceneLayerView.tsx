import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type Keyframes, interpolateKeyframes } from './keyframes';

/** An image or a bar of a scene. Positions and sizes are in the scene's coordinates. */
export interface SceneLayer {
  image?: number;
  /** Renders a bar of this colour instead of an image. */
  color?: string;
  box: readonly [x: number, y: number, width: number, height: number];
  /** Layers that move with this one, positioned relative to its box. */
  layers?: readonly SceneLayer[];
  /** Transform origin as fractions of the box. Defaults to the centre. */
  pivot?: readonly [x: number, y: number];
  x?: Keyframes;
  y?: Keyframes;
  rotate?: Keyframes;
  scale?: Keyframes;
  scaleX?: Keyframes;
  scaleY?: Keyframes;
  opacity?: Keyframes;
  /** Visible fraction of the width, from the left. */
  reveal?: Keyframes;
}

interface SceneLayerViewProps {
  layer: SceneLayer;
  time: SharedValue<number>;
  onImageLoad: () => void;
}

export function SceneLayerView({ layer, time, onImageLoad }: SceneLayerViewProps) {
  const { image, color, box, layers = [], pivot = [0.5, 0.5], reveal } = layer;
  const [left, top, width, height] = box;

  const transformStyle = useAnimatedStyle(() => {
    const ms = time.get();
    const getValue = (keyframes: Keyframes | undefined, defaultValue: number) =>
      keyframes ? interpolateKeyframes(keyframes, ms) : defaultValue;
    const scale = getValue(layer.scale, 1);
    return {
      opacity: getValue(layer.opacity, 1),
      transform: [
        { translateX: getValue(layer.x, 0) },
        { translateY: getValue(layer.y, 0) },
        { rotate: `${getValue(layer.rotate, 0)}deg` },
        { scaleX: scale * getValue(layer.scaleX, 1) },
        { scaleY: scale * getValue(layer.scaleY, 1) },
      ],
    };
  });
  // A clipping view slides in from the left. The opposite movement keeps its content in place.
  const revealStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: reveal ? (interpolateKeyframes(reveal, time.get()) - 1) * width : 0 },
    ],
  }));
  const contentStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: reveal ? (1 - interpolateKeyframes(reveal, time.get())) * width : 0 },
    ],
  }));

  const content = (
    <>
      {image !== undefined && (
        <Image source={image} style={StyleSheet.absoluteFill} onLoadEnd={onImageLoad} />
      )}
      {layers.map((child, index) => (
        <SceneLayerView key={index} layer={child} time={time} onImageLoad={onImageLoad} />
      ))}
    </>
  );

  return (
    <Animated.View
      style={[
        styles.layer,
        { left, top, width, height, backgroundColor: color, borderRadius: color ? height / 2 : 0 },
        { transformOrigin: [`${pivot[0] * 100}%`, `${pivot[1] * 100}%`, 0] },
        transformStyle,
      ]}
    >
      {reveal ? (
        <Animated.View style={[styles.clip, revealStyle]}>
          <Animated.View style={[StyleSheet.absoluteFill, contentStyle]}>{content}</Animated.View>
        </Animated.View>
      ) : (
        content
      )}
    </Animated.View>
  );
}

export const countImages = (layers: readonly SceneLayer[]): number =>
  layers.reduce(
    (sum, { image, layers: children = [] }) =>
      sum + (image === undefined ? 0 : 1) + countImages(children),
    0,
  );

const styles = StyleSheet.create({
  layer: { position: 'absolute' },
  clip: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
