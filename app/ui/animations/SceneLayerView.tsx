import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type Keyframes, interpolateKeyframes } from './track';

/** An image or a bar of a scene. Positions and sizes are in the scene's coordinates. */
export interface SceneLayer {
  picture?: number;
  /** Renders a bar of this colour instead of an image. */
  color?: string;
  box: readonly [x: number, y: number, width: number, height: number];
  /** Layers that move with this one, positioned relative to its box. */
  parts?: readonly SceneLayer[];
  /** Transform origin as fractions of the box. Defaults to the centre. */
  pivot?: readonly [x: number, y: number];
  x?: Keyframes;
  y?: Keyframes;
  rotate?: Keyframes;
  size?: Keyframes;
  scaleX?: Keyframes;
  scaleY?: Keyframes;
  opacity?: Keyframes;
  /** Visible fraction of the width, from the left. */
  reveal?: Keyframes;
}

interface SceneLayerViewProps {
  part: SceneLayer;
  time: SharedValue<number>;
  onReady: () => void;
}

export function SceneLayerView({ part, time, onReady }: SceneLayerViewProps) {
  const { picture, color, box, parts = [], pivot = [0.5, 0.5], reveal } = part;
  const [left, top, width, height] = box;

  const moved = useAnimatedStyle(() => {
    const ms = time.get();
    const at = (track: Keyframes | undefined, rest: number) =>
      track ? interpolateKeyframes(track, ms) : rest;
    const size = at(part.size, 1);
    return {
      opacity: at(part.opacity, 1),
      transform: [
        { translateX: at(part.x, 0) },
        { translateY: at(part.y, 0) },
        { rotate: `${at(part.rotate, 0)}deg` },
        { scaleX: size * at(part.scaleX, 1) },
        { scaleY: size * at(part.scaleY, 1) },
      ],
    };
  });
  const covered = useAnimatedStyle(() => ({
    transform: [
      { translateX: reveal ? (interpolateKeyframes(reveal, time.get()) - 1) * width : 0 },
    ],
  }));
  const held = useAnimatedStyle(() => ({
    transform: [
      { translateX: reveal ? (1 - interpolateKeyframes(reveal, time.get())) * width : 0 },
    ],
  }));

  const content = (
    <>
      {picture !== undefined && (
        <Image source={picture} style={StyleSheet.absoluteFill} onLoadEnd={onReady} />
      )}
      {parts.map((inner, index) => (
        <SceneLayerView key={index} part={inner} time={time} onReady={onReady} />
      ))}
    </>
  );

  return (
    <Animated.View
      style={[
        styles.part,
        { left, top, width, height, backgroundColor: color, borderRadius: color ? height / 2 : 0 },
        { transformOrigin: [`${pivot[0] * 100}%`, `${pivot[1] * 100}%`, 0] },
        moved,
      ]}
    >
      {reveal ? (
        <Animated.View style={[styles.cover, covered]}>
          <Animated.View style={[StyleSheet.absoluteFill, held]}>{content}</Animated.View>
        </Animated.View>
      ) : (
        content
      )}
    </Animated.View>
  );
}

/** Counts the images that have to load before the scene can play. */
export const countPictures = (parts: readonly SceneLayer[]): number =>
  parts.reduce(
    (sum, { picture, parts: inner = [] }) =>
      sum + (picture === undefined ? 0 : 1) + countPictures(inner),
    0,
  );

const styles = StyleSheet.create({
  part: { position: 'absolute' },
  cover: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
