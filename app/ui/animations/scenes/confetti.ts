import { type Scene } from '../SceneAnimation';
import { type SceneLayer } from '../SceneLayerView';

const COLORS = ['#FF6C4A', '#FFC93C', '#59B74F', '#4C85FF', '#E66F9E'];
const COUNT = 64;

/** Deterministic pseudo-random value from 0 to 1, so that the confetti always looks the same. */
const random = (index: number, salt: number) => (((index + 1) * salt) % 97) / 97;

function createPiece(index: number): SceneLayer {
  const isLeft = index % 2 === 0;
  const start = random(index, 31) * 350;
  const peak = start + 650 + random(index, 13) * 250;
  const end = peak + 1900 + random(index, 41) * 900;
  const distance = 40 + random(index, 57) * 320;
  const direction = isLeft ? 1 : -1;
  const height = 430 + random(index, 71) * 380;
  const flips = 6 + random(index, 19) * 14;

  return {
    color: COLORS[index % COLORS.length],
    box: [isLeft ? -10 : 390, 700, 9 + (index % 3) * 2, 16],
    x: [
      [start, 0],
      [peak, direction * distance * 0.8],
      [end, direction * (distance + 20)],
    ],
    y: [
      [start, 0],
      [peak, -height],
      [end, -height + 460],
    ],
    rotate: [
      [start, 0],
      [end, direction * (400 + random(index, 23) * 700)],
    ],
    scaleX: Array.from({ length: flips }, (_, step) => [
      start + (step * (end - start)) / flips,
      step % 2 ? -1 : 1,
    ]),
    opacity: [
      [start, 0],
      [start + 30, 1],
      [end - 500, 1],
      [end, 0],
    ],
  };
}

export const confetti: Scene = {
  size: [390, 844],
  durationMs: 4200,
  layers: Array.from({ length: COUNT }, (_, index) => createPiece(index)),
};
