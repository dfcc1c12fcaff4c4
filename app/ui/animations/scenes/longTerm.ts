import { Images } from '@/app/assets/images';
import { type Scene } from '../SceneAnimation';
import { hop, pop } from '../keyframes';

const { layers } = Images;
const CHART_BOX = [0, 0, 393, 309] as const;

/** Compares a weight that is regained with one that stays at the goal. */
export const longTerm: Scene = {
  size: [393, 309],
  durationMs: 3600,
  layers: [
    { image: layers.chart, box: CHART_BOX },
    {
      image: layers.regainedWeightLine,
      box: CHART_BOX,
      reveal: [
        [200, 0.1],
        [1700, 1],
      ],
    },
    {
      image: layers.stableWeightLine,
      box: CHART_BOX,
      reveal: [
        [1000, 0.1],
        [2700, 1],
      ],
    },
    {
      image: layers.duckHappy,
      box: [276, 112, 104, 104],
      pivot: [0.5, 1],
      scale: pop(2600),
      y: hop(2900, 14),
    },
    { image: layers.sparkle, box: [264, 126, 20, 20], scale: pop(2950) },
    { image: layers.sparkle, box: [356, 98, 16, 16], scale: pop(3100) },
  ],
};
