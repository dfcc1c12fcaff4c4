import { Images } from '@/app/assets/images';
import { type Scene } from '../SceneAnimation';
import { type SceneLayer } from '../SceneLayerView';
import { fadeInAt, fadeOutAt, hop, pop, type Keyframes } from '../keyframes';

const { layers } = Images;
const FLOOR = 352;
const TREATS = [layers.pizza, layers.doughnut, layers.iceCream];
const WEEKEND_START_MS = 1500;

const grow = (startMs: number): Keyframes => [
  [startMs, 0],
  [startMs + 450, 1.06],
  [startMs + 620, 1],
];

const getColumnLeft = (day: number) => 27 + day * 50;

/** A bar for each day's calorie goal. Those of the weekend are taller and get a treat. */
function createWeekend(weekendDays: readonly number[]): Scene {
  const columns = [0, 1, 2, 3, 4, 5, 6].map((day): SceneLayer => {
    const isWeekend = weekendDays.includes(day);
    const height = isWeekend ? 190 : 130;
    return {
      image: isWeekend ? layers.weekendColumn : layers.weekdayColumn,
      box: [getColumnLeft(day), FLOOR - height, 38, height],
      pivot: [0.5, 1],
      scaleY: grow(isWeekend ? WEEKEND_START_MS + weekendDays.indexOf(day) * 350 : 150 + day * 110),
    };
  });
  const treats = weekendDays.map((day, index): SceneLayer => {
    const startMs = WEEKEND_START_MS + 400 + index * 350;
    return {
      image: TREATS[index],
      box: [getColumnLeft(day) - 10, FLOOR - 190 - 54, 58, 58],
      scale: pop(startMs),
      y: [[startMs, 30], [startMs + 300, 0], ...hop(3400 + index * 120, 12)],
    };
  });
  const cheerMs = WEEKEND_START_MS + 400 + weekendDays.length * 350;

  return {
    size: [390, 390],
    durationMs: 5000,
    layers: [
      ...columns,
      ...treats,
      {
        image: layers.duck,
        box: [34, FLOOR - 130 - 160, 166, 166],
        pivot: [0.5, 1],
        scale: pop(1000),
        opacity: fadeOutAt(cheerMs),
      },
      {
        image: layers.duckHappy,
        box: [34, FLOOR - 130 - 160, 166, 166],
        opacity: fadeInAt(cheerMs),
        y: [0, 1, 2].flatMap(jump => hop(cheerMs + jump * 420, 22 - jump * 5, 210)),
      },
      { image: layers.sparkle, box: [212, 62, 24, 24], scale: pop(cheerMs + 200) },
      { image: layers.sparkle, box: [30, 84, 18, 18], scale: pop(cheerMs + 400) },
      { image: layers.sparkle, box: [346, 44, 20, 20], scale: pop(cheerMs + 600) },
    ],
  };
}

export const fridayToSunday = createWeekend([4, 5, 6]);
export const fridayAndSaturday = createWeekend([4, 5]);
export const saturdayAndSunday = createWeekend([5, 6]);
