import { createRequire } from 'node:module';
import opentype from 'opentype.js';

const require = createRequire(import.meta.url);

/** The product's name in the rounded heavy face, as one drawing. */
export function wordmark() {
  const font = opentype.loadSync(
    require.resolve('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf'),
  );
  const path = font.getPath('Dovu', 0, 0, 40);
  const { x1, y1, x2, y2 } = path.getBoundingBox();
  return {
    box: [Math.ceil(x2 - x1), Math.ceil(y2 - y1)],
    shapes: [{ d: font.getPath('Dovu', -x1, -y1, 40).toPathData(1) }],
  };
}
