/** Writes the pictures of the screens: node pictures.mjs [part of a path] */

import { MORE_SCENES } from './moreScenes.mjs';
import { MOVING_PARTS } from './movingParts.mjs';
import { save } from './output.mjs';
import { SCENES } from './scenes.mjs';

const wanted = process.argv[2] ?? '';
for (const [path, { size, pixels, content }] of Object.entries({
  ...SCENES,
  ...MORE_SCENES,
  ...MOVING_PARTS,
})) {
  if (path.includes(wanted)) await save(path, size, content, pixels);
}
