import { Pictures } from '@/app/assets/pictures';
import { type Scene } from '../SceneAnimation';
import { type SceneLayer } from '../SceneLayerView';
import { fadeInAt, fadeOutAt, hop, pop, type Keyframes } from '../track';

const { moving } = Pictures;
const FLOOR = 352;
const TREATS = [moving.pizza, moving.doughnut, moving.iceCream];
const FREE_FROM = 1500;

const grown = (at: number): Keyframes => [
  [at, 0],
  [at + 450, 1.06],
  [at + 620, 1],
];

const leftOf = (day: number) => 27 + day * 50;

/** A bar for each day of the week. Those of the given days are taller and get a treat. */
function weekend(freeDays: readonly number[]): Scene {
  const columns = [0, 1, 2, 3, 4, 5, 6].map((day): SceneLayer => {
    const isFree = freeDays.includes(day);
    const height = isFree ? 190 : 130;
    return {
      picture: isFree ? moving.weekend : moving.weekday,
      box: [leftOf(day), FLOOR - height, 38, height],
      pivot: [0.5, 1],
      scaleY: grown(isFree ? FREE_FROM + freeDays.indexOf(day) * 350 : 150 + day * 110),
    };
  });
  const treats = freeDays.map((day, index): SceneLayer => {
    const at = FREE_FROM + 400 + index * 350;
    return {
      picture: TREATS[index],
      box: [leftOf(day) - 10, FLOOR - 190 - 54, 58, 58],
      size: pop(at),
      y: [[at, 30], [at + 300, 0], ...hop(3400 + index * 120, 12)],
    };
  });
  const cheered = FREE_FROM + 400 + freeDays.length * 350;

  return {
    size: [390, 390],
    durationMs: 5000,
    parts: [
      ...columns,
      ...treats,
      {
        picture: moving.duck,
        box: [34, FLOOR - 130 - 160, 166, 166],
        pivot: [0.5, 1],
        size: pop(1000),
        opacity: fadeOutAt(cheered),
      },
      {
        picture: moving.duckHappy,
        box: [34, FLOOR - 130 - 160, 166, 166],
        opacity: fadeInAt(cheered),
        y: [0, 1, 2].flatMap(jump => hop(cheered + jump * 420, 22 - jump * 5, 210)),
      },
      { picture: moving.sparkle, box: [212, 62, 24, 24], size: pop(cheered + 200) },
      { picture: moving.sparkle, box: [30, 84, 18, 18], size: pop(cheered + 400) },
      { picture: moving.sparkle, box: [346, 44, 20, 20], size: pop(cheered + 600) },
    ],
  };
}

export const fridayToSunday = weekend([4, 5, 6]);
export const fridayAndSaturday = weekend([4, 5]);
export const saturdayAndSunday = weekend([5, 6]);
