import { Pictures } from '@/app/assets/pictures';
import { type Scene } from '../SceneAnimation';
import { hop, pop } from '../keyframes';

const { moving } = Pictures;
const CHART_BOX = [0, 0, 393, 309] as const;

/** Compares a weight that is regained with one that stays at the goal. */
export const longTerm: Scene = {
  size: [393, 309],
  durationMs: 3600,
  layers: [
    { image: moving.chart, box: CHART_BOX },
    {
      image: moving.chartOthers,
      box: CHART_BOX,
      reveal: [
        [200, 0.1],
        [1700, 1],
      ],
    },
    {
      image: moving.chartOurs,
      box: CHART_BOX,
      reveal: [
        [1000, 0.1],
        [2700, 1],
      ],
    },
    {
      image: moving.duckHappy,
      box: [276, 112, 104, 104],
      pivot: [0.5, 1],
      size: pop(2600),
      y: hop(2900, 14),
    },
    { image: moving.sparkle, box: [264, 126, 20, 20], size: pop(2950) },
    { image: moving.sparkle, box: [356, 98, 16, 16], size: pop(3100) },
  ],
};
