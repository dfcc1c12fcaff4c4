import { Pictures } from '@/app/assets/pictures';
import { type Scene } from '../SceneAnimation';
import { fadeInAt, fadeOutAt, hop, pop } from '../track';

const { moving } = Pictures;
const DAY_MS = 300;
const DAYS = [0, 1, 2, 3, 4, 5, 6];
const DONE = 500 + DAYS.length * DAY_MS;

const dayAt = (day: number) => [28 + day * 48, 92, 46, 46] as const;

export const habit: Scene = {
  size: [390, 390],
  durationMs: 3800,
  parts: [
    ...DAYS.map(day => ({ picture: moving.day, box: dayAt(day) })),
    ...DAYS.map(day => ({
      picture: moving.dayDone,
      box: dayAt(day),
      size: pop(500 + day * DAY_MS),
    })),
    {
      picture: moving.calendar,
      box: [244, 196, 116, 116],
      rotate: [
        [DONE, 8],
        [DONE + 200, 14],
        [DONE + 400, 8],
      ],
    },
    {
      picture: moving.duck,
      box: [42, 152, 208, 208],
      pivot: [0.5, 0.96],
      scaleY: DAYS.flatMap(day => [
        [500 + day * DAY_MS, 1],
        [500 + (day + 0.5) * DAY_MS, 0.965],
      ]),
      opacity: fadeOutAt(DONE),
    },
    {
      picture: moving.duckHappy,
      box: [42, 152, 208, 208],
      opacity: fadeInAt(DONE),
      y: [...hop(DONE, 24), ...hop(DONE + 400, 14, 180)],
    },
    { picture: moving.sparkle, box: [318, 158, 24, 24], size: pop(DONE + 200) },
    { picture: moving.sparkle, box: [36, 176, 20, 20], size: pop(DONE + 350) },
  ],
};
