import { Images } from '@/app/assets/images';
import { type Scene } from '../SceneAnimation';
import { type SceneLayer } from '../SceneLayerView';
import { pop } from '../keyframes';

const { layers } = Images;
/** Where each leaf meets the stem, and its angle. */
const OUTER_LEAVES = [
  [18, 68, -70],
  [10, 56, -56],
  [6, 42, -40],
  [6.5, 28, -22],
  [11, 15, -8],
  [20, 4, 20],
] as const;
const INNER_LEAVES = [
  [16, 66, -10],
  [9.5, 54, 4],
  [6.5, 40, 18],
  [8, 26, 30],
  [13, 13, 40],
] as const;

const createLeaf = (
  image: number,
  [x, y, angle]: readonly [number, number, number],
  startMs: number,
): SceneLayer => ({
  image,
  // The leaf's base, at (9, 18) in its image, is placed on the stem.
  box: [6.3 + x * 0.9 - 9, 9.8 + y * 0.9 - 18, 18, 20],
  pivot: [0.5, 0.9],
  rotate: [[0, angle]],
  scale: pop(startMs),
});

/** One half of a laurel wreath that grows leaf by leaf. */
export const branch: Scene = {
  size: [31, 80],
  durationMs: 1400,
  layers: [
    {
      image: layers.stem,
      box: [0, 0, 31, 80],
      pivot: [0.96, 0.98],
      scale: [
        [0, 0],
        [700, 1],
      ],
    },
    ...OUTER_LEAVES.map((position, index) =>
      createLeaf(layers.outerLeaf, position, 200 + index * 140),
    ),
    ...INNER_LEAVES.map((position, index) =>
      createLeaf(layers.innerLeaf, position, 270 + index * 140),
    ),
  ],
};
