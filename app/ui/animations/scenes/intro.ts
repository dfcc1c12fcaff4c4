import { Pictures } from '@/app/assets/pictures';
import { type Scene } from '../SceneAnimation';
import { type SceneLayer } from '../SceneLayerView';
import { type Keyframes, sway } from '../track';

const { moving, foods } = Pictures;
const MS = 6000;

/** Hides a bar while the phone scans, then fills it at the given time. */
const filled = (at: number): Keyframes => [
  [200, 1],
  [600, 0],
  [at, 0],
  [at + 700, 1],
];
const figure = (y: number, width: number, color: string, at: number): SceneLayer => ({
  color,
  box: [20, y, width, 15],
  pivot: [0, 0.5],
  scaleX: filled(at),
  opacity: filled(at),
});

export const intro: Scene = {
  size: [393, 437],
  durationMs: MS,
  loop: true,
  parts: [
    { picture: moving.introPhone, box: [0, 0, 393, 437] },
    {
      box: [146, 86, 160, 290],
      rotate: [[0, 5]],
      parts: [
        {
          picture: moving.brackets,
          box: [0, 0, 160, 160],
          size: [
            [500, 1],
            [900, 0.92],
            [1400, 1],
            [1900, 0.92],
            [2500, 1],
          ],
        },
        {
          picture: moving.scanLine,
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
        figure(184, 124, '#59B74F', 2500),
        figure(210, 84, '#FFB800', 2750),
        figure(236, 104, '#ED5740', 3000),
      ],
    },
    {
      picture: moving.duck,
      box: [-2, 222, 210, 210],
      pivot: [0.5, 0.96],
      rotate: sway(2, MS),
      scaleY: sway(0.02, MS, 3).map(([ms, value]) => [ms, 1 + value]),
    },
    { picture: foods.avocado, box: [320, 72, 62, 62], y: sway(6, MS, 2), rotate: sway(7, MS) },
    { picture: foods.strawberry, box: [42, 84, 52, 52], y: sway(-5, MS, 2), rotate: sway(-8, MS) },
    { picture: foods.broccoli, box: [326, 290, 58, 58], y: sway(5, MS, 1), rotate: sway(6, MS) },
    { picture: moving.sparkle, box: [100, 46, 24, 24], size: sway(0.35, MS, 3).map(up) },
    { picture: moving.sparkle, box: [336, 196, 18, 18], size: sway(-0.4, MS, 3).map(up) },
  ],
};

function up([ms, value]: readonly [number, number]) {
  return [ms, 1 + value] as const;
}
