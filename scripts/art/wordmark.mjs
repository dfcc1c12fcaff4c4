import { createRequire } from 'node:module';
import { loadSync } from 'opentype.js';

const require = createRequire(import.meta.url);
let loaded;

function face() {
  loaded ??= loadSync(require.resolve('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf'));
  return loaded;
}

/** The product's name in the rounded heavy face, as one drawing. */
export function wordmark() {
  const font = face();
  const path = font.getPath('Dovu', 0, 0, 40);
  const { x1, y1, x2, y2 } = path.getBoundingBox();
  return {
    box: [Math.ceil(x2 - x1), Math.ceil(y2 - y1)],
    shapes: [{ d: font.getPath('Dovu', -x1, -y1, 40).toPathData(1) }],
  };
}

/** Heavy rounded figures or letters around the middle of their line, as a path. */
export function lettering(text, x, y, size) {
  const path = face().getPath(text, 0, 0, size);
  const { x1, y1, x2, y2 } = path.getBoundingBox();
  return face()
    .getPath(text, x - (x1 + x2) / 2, y - (y1 + y2) / 2, size)
    .toPathData(1);
}
