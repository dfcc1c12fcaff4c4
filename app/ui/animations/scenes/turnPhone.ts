import { Images } from '@/app/assets/images';
import { type Scene } from '../SceneAnimation';
import { pop, type Keyframes } from '../keyframes';

const { layers } = Images;
const TURN: Keyframes = [
  [900, 0],
  [1700, 95],
  [1900, 90],
];

/** Asks the user to rotate the phone for full-screen video. */
export const turnPhone: Scene = {
  size: [300, 300],
  durationMs: 2600,
  layers: [
    {
      box: [75, 10, 150, 280],
      rotate: TURN,
      layers: [
        { image: layers.turnedPhone, box: [-20, -10, 190, 310] },
        {
          image: layers.yogaVideo,
          box: [-21, 86, 192, 108],
          // Counter-rotates the video so that it stays upright.
          rotate: TURN.map(([ms, angle]) => [ms, -angle]),
          scale: [
            [1300, 0.6],
            [1900, 1.1],
          ],
        },
      ],
    },
    { image: layers.sparkle, box: [28, 66, 26, 26], scale: pop(1900) },
    { image: layers.sparkle, box: [250, 212, 20, 20], scale: pop(2050) },
  ],
};
