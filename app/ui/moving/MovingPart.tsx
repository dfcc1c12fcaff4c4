import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type Track, valueAt } from './track';

/** One thing of a scene, in the scene's own measure. */
export interface ScenePart {
  picture?: number;
  /** A plain bar in place of a picture. */
  color?: string;
  box: readonly [x: number, y: number, width: number, height: number];
  /** Things that move along with this one, placed in its box. */
  parts?: readonly ScenePart[];
  /** The point, in shares of the box, around which it turns and grows; the middle by default. */
  pivot?: readonly [x: number, y: number];
  x?: Track;
  y?: Track;
  turn?: Track;
  size?: Track;
  wide?: Track;
  high?: Track;
  opacity?: Track;
  /** The share that is uncovered, from left to right. */
  shown?: Track;
}

interface MovingPartProps {
  part: ScenePart;
  time: SharedValue<number>;
  onReady: () => void;
}

export function MovingPart({ part, time, onReady }: MovingPartProps) {
  const { picture, color, box, parts = [], pivot = [0.5, 0.5], shown } = part;
  const [left, top, width, height] = box;

  const moved = useAnimatedStyle(() => {
    const ms = time.get();
    const at = (track: Track | undefined, rest: number) => (track ? valueAt(track, ms) : rest);
    const size = at(part.size, 1);
    return {
      opacity: at(part.opacity, 1),
      transform: [
        { translateX: at(part.x, 0) },
        { translateY: at(part.y, 0) },
        { rotate: `${at(part.turn, 0)}deg` },
        { scaleX: size * at(part.wide, 1) },
        { scaleY: size * at(part.high, 1) },
      ],
    };
  });
  const covered = useAnimatedStyle(() => ({
    transform: [{ translateX: shown ? (valueAt(shown, time.get()) - 1) * width : 0 }],
  }));
  const held = useAnimatedStyle(() => ({
    transform: [{ translateX: shown ? (1 - valueAt(shown, time.get())) * width : 0 }],
  }));

  const content = (
    <>
      {picture !== undefined && (
        <Image source={picture} style={StyleSheet.absoluteFill} onLoadEnd={onReady} />
      )}
      {parts.map((inner, index) => (
        <MovingPart key={index} part={inner} time={time} onReady={onReady} />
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
      {shown ? (
        <Animated.View style={[styles.cover, covered]}>
          <Animated.View style={[StyleSheet.absoluteFill, held]}>{content}</Animated.View>
        </Animated.View>
      ) : (
        content
      )}
    </Animated.View>
  );
}

/** How many pictures must be there before a scene can play. */
export const countPictures = (parts: readonly ScenePart[]): number =>
  parts.reduce(
    (sum, { picture, parts: inner = [] }) =>
      sum + (picture === undefined ? 0 : 1) + countPictures(inner),
    0,
  );

const styles = StyleSheet.create({
  part: { position: 'absolute' },
  cover: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
