import { createRequire } from 'node:module';
import { loadSync } from 'opentype.js';

const font = loadSync(
  createRequire(import.meta.url).resolve('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf'),
);

/** Converts bold rounded text, centred at (x, y), to a path. */
export function lettering(text, x, y, size) {
  const { x1, y1, x2, y2 } = font.getPath(text, 0, 0, size).getBoundingBox();
  return font.getPath(text, x - (x1 + x2) / 2, y - (y1 + y2) / 2, size).toPathData(1);
}
