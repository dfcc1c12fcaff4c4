import { type Scene } from '../SceneAnimation';
import { type SceneLayer } from '../SceneLayerView';

const COLORS = ['#FF6C4A', '#FFC93C', '#59B74F', '#4C85FF', '#E66F9E'];
const COUNT = 64;

/** Deterministic pseudo-random value from 0 to 1, so that the confetti always looks the same. */
const random = (index: number, salt: number) => (((index + 1) * salt) % 97) / 97;

function createPiece(index: number): SceneLayer {
  const isLeft = index % 2 === 0;
  const startMs = random(index, 31) * 350;
  const peakMs = startMs + 650 + random(index, 13) * 250;
  const endMs = peakMs + 1900 + random(index, 41) * 900;
  const distance = 40 + random(index, 57) * 320;
  const direction = isLeft ? 1 : -1;
  const height = 430 + random(index, 71) * 380;
  const flips = 6 + random(index, 19) * 14;

  return {
    color: COLORS[index % COLORS.length],
    box: [isLeft ? -10 : 390, 700, 9 + (index % 3) * 2, 16],
    x: [
      [startMs, 0],
      [peakMs, direction * distance * 0.8],
      [endMs, direction * (distance + 20)],
    ],
    y: [
      [startMs, 0],
      [peakMs, -height],
      [endMs, -height + 460],
    ],
    rotate: [
      [startMs, 0],
      [endMs, direction * (400 + random(index, 23) * 700)],
    ],
    scaleX: Array.from({ length: flips }, (_, step) => [
      startMs + (step * (endMs - startMs)) / flips,
      step % 2 ? -1 : 1,
    ]),
    opacity: [
      [startMs, 0],
      [startMs + 30, 1],
      [endMs - 500, 1],
      [endMs, 0],
    ],
  };
}

export const confetti: Scene = {
  size: [390, 844],
  durationMs: 4200,
  layers: Array.from({ length: COUNT }, (_, index) => createPiece(index)),
};
