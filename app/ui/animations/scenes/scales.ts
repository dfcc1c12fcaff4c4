import { Images } from '@/app/assets/images';
import { type Scene } from '../SceneAnimation';
import { type Keyframes } from '../keyframes';

const { layers } = Images;

/** The weight falls, then rises, in sync with the number that the page shows below the dial. */
const swing = (lowest: number, rest: number, highest: number): Keyframes => [
  [0, rest],
  [600, lowest],
  [1200, rest],
  [1440, rest],
  [2040, highest],
  [2640, rest],
];

/** Scales with an oscillating needle. The lower third stays free for the page's number. */
export const scales: Scene = {
  size: [300, 300],
  durationMs: 3040,
  layers: [
    { image: layers.scales, box: [0, 0, 300, 300] },
    { image: layers.needle, box: [100, 128, 100, 100], rotate: swing(-58, 0, 58) },
    {
      image: layers.duck,
      box: [92, -12, 116, 116],
      pivot: [0.5, 0.96],
      scaleX: swing(0.93, 1, 1.09),
      scaleY: swing(1.03, 1, 0.97),
    },
  ],
};
