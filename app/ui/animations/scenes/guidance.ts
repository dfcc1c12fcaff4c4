import { Images } from '@/app/assets/images';
import { type Scene } from '../SceneAnimation';
import { hop, pop, type Keyframes } from '../keyframes';

const { layers } = Images;
const FLOOR = 356;

/** Keyframes of a column that grows and of the character on top of it. */
const rise = (height: number, startMs: number, endMs: number) => ({
  scaleY: [
    [startMs, 0.02],
    [endMs, 1],
  ] satisfies Keyframes,
  y: [
    [startMs, height * 0.98],
    [endMs, 0],
  ] satisfies Keyframes,
});

const unguided = rise(150, 200, 1200);
const guided = rise(230, 900, 2600);

/** Compares the progress without and with guidance. */
export const guidance: Scene = {
  size: [390, 390],
  durationMs: 3600,
  layers: [
    {
      image: layers.unguidedColumn,
      box: [68, FLOOR - 150, 104, 150],
      pivot: [0.5, 1],
      scaleY: unguided.scaleY,
    },
    {
      image: layers.guidedColumn,
      box: [218, FLOOR - 230, 104, 230],
      pivot: [0.5, 1],
      scaleY: guided.scaleY,
    },
    { image: layers.person, box: [64, FLOOR - 150 - 104, 112, 112], y: unguided.y },
    {
      box: [210, FLOOR - 230 - 110, 120, 120],
      y: guided.y,
      layers: [
        {
          image: layers.person,
          box: [-8, 6, 112, 112],
          rotate: [
            [2600, 0],
            [2800, -5],
            [3000, 4],
            [3200, 0],
          ],
        },
        {
          image: layers.duckHappy,
          box: [50, 44, 76, 76],
          pivot: [0.5, 1],
          y: [...hop(2600, 16, 180), ...hop(2960, 10, 180)],
        },
      ],
    },
    { image: Images.home.star, box: [178, 44, 36, 36], scale: pop(2700), rotate: [[0, -12]] },
    { image: Images.home.star, box: [334, 70, 30, 30], scale: pop(2900), rotate: [[0, 14]] },
  ],
};
