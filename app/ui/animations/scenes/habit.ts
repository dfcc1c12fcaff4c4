import { Images } from '@/app/assets/images';
import { type Scene } from '../SceneAnimation';
import { type SceneLayer } from '../SceneLayerView';
import { fadeInAt, fadeOutAt, hop, pop } from '../keyframes';

const { layers } = Images;
const FIRST_DAY_MS = 500;
const DAY_MS = 300;
const DAYS = [0, 1, 2, 3, 4, 5, 6];
const COMPLETED_MS = FIRST_DAY_MS + DAYS.length * DAY_MS;

const getDayBox = (day: number) => [28 + day * 48, 92, 46, 46] as const;

export const habit: Scene = {
  size: [390, 390],
  durationMs: 3800,
  layers: [
    ...DAYS.map((day): SceneLayer => ({ image: layers.day, box: getDayBox(day) })),
    ...DAYS.map((day): SceneLayer => ({
      image: layers.dayDone,
      box: getDayBox(day),
      scale: pop(FIRST_DAY_MS + day * DAY_MS),
    })),
    {
      image: layers.calendar,
      box: [244, 196, 116, 116],
      rotate: [
        [COMPLETED_MS, 8],
        [COMPLETED_MS + 200, 14],
        [COMPLETED_MS + 400, 8],
      ],
    },
    {
      image: layers.duck,
      box: [42, 152, 208, 208],
      pivot: [0.5, 0.96],
      scaleY: DAYS.flatMap(day => [
        [FIRST_DAY_MS + day * DAY_MS, 1],
        [FIRST_DAY_MS + (day + 0.5) * DAY_MS, 0.965],
      ]),
      opacity: fadeOutAt(COMPLETED_MS),
    },
    {
      image: layers.duckHappy,
      box: [42, 152, 208, 208],
      opacity: fadeInAt(COMPLETED_MS),
      y: [...hop(COMPLETED_MS, 24), ...hop(COMPLETED_MS + 400, 14, 180)],
    },
    { image: layers.sparkle, box: [318, 158, 24, 24], scale: pop(COMPLETED_MS + 200) },
    { image: layers.sparkle, box: [36, 176, 20, 20], scale: pop(COMPLETED_MS + 350) },
  ],
};
