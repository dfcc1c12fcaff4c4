import { Images } from '@/app/assets/images';
import { type Scene } from '../SceneAnimation';
import { type SceneLayer } from '../SceneLayerView';
import { type Keyframes, sway } from '../keyframes';

const { layers, foods } = Images;
const DURATION_MS = 6000;

/** Hides a bar while the phone scans, then fills it at the given time. */
const refill = (startMs: number): Keyframes => [
  [200, 1],
  [600, 0],
  [startMs, 0],
  [startMs + 700, 1],
];
const createBar = (y: number, width: number, color: string, startMs: number): SceneLayer => ({
  color,
  box: [20, y, width, 15],
  pivot: [0, 0.5],
  scaleX: refill(startMs),
  opacity: refill(startMs),
});

export const intro: Scene = {
  size: [393, 437],
  durationMs: DURATION_MS,
  loop: true,
  layers: [
    { image: layers.introPhone, box: [0, 0, 393, 437] },
    {
      box: [146, 86, 160, 290],
      rotate: [[0, 5]],
      layers: [
        {
          image: layers.brackets,
          box: [0, 0, 160, 160],
          scale: [
            [500, 1],
            [900, 0.92],
            [1400, 1],
            [1900, 0.92],
            [2500, 1],
          ],
        },
        {
          image: layers.scanLine,
          box: [5, -18, 150, 44],
          y: [
            [600, 0],
            [1500, 124],
            [2400, 0],
          ],
          opacity: [
            [500, 0],
            [700, 1],
            [2250, 1],
            [2450, 0],
          ],
        },
        createBar(184, 124, '#59B74F', 2500),
        createBar(210, 84, '#FFB800', 2750),
        createBar(236, 104, '#ED5740', 3000),
      ],
    },
    {
      image: layers.duck,
      box: [-2, 222, 210, 210],
      pivot: [0.5, 0.96],
      rotate: sway(2, DURATION_MS),
      scaleY: sway(0.02, DURATION_MS, 3).map(([ms, value]) => [ms, 1 + value]),
    },
    {
      image: foods.avocado,
      box: [320, 72, 62, 62],
      y: sway(6, DURATION_MS, 2),
      rotate: sway(7, DURATION_MS),
    },
    {
      image: foods.strawberry,
      box: [42, 84, 52, 52],
      y: sway(-5, DURATION_MS, 2),
      rotate: sway(-8, DURATION_MS),
    },
    {
      image: foods.broccoli,
      box: [326, 290, 58, 58],
      y: sway(5, DURATION_MS, 1),
      rotate: sway(6, DURATION_MS),
    },
    {
      image: layers.sparkle,
      box: [100, 46, 24, 24],
      scale: sway(0.35, DURATION_MS, 3).map(toScale),
    },
    {
      image: layers.sparkle,
      box: [336, 196, 18, 18],
      scale: sway(-0.4, DURATION_MS, 3).map(toScale),
    },
  ],
};

function toScale([ms, value]: readonly [number, number]) {
  return [ms, 1 + value] as const;
}
