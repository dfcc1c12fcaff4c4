import { Images } from '@/app/assets/images';
import { type Scene } from '../SceneAnimation';
import { type SceneLayer } from '../SceneLayerView';
import { pop } from '../keyframes';

const { layers } = Images;
/** Where each leaf meets the stem, and its angle. */
const OUTER_LEAVES = [
  [22.5, 71, -70],
  [15.3, 60.2, -56],
  [11.7, 47.6, -40],
  [12.15, 35, -22],
  [16.2, 23.3, -8],
  [24.3, 13.4, 20],
] as const;
const INNER_LEAVES = [
  [20.7, 69.2, -10],
  [14.85, 58.4, 4],
  [12.15, 45.8, 18],
  [13.5, 33.2, 30],
  [18, 21.5, 40],
] as const;

const createLeaf = (
  image: number,
  [x, y, angle]: readonly [number, number, number],
  startMs: number,
): SceneLayer => ({
  image,
  // The leaf's base, at (9, 18) in its image, is placed on the stem.
  box: [x - 9, y - 18, 18, 20],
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
