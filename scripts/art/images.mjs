/** Writes the images of the screens: node images.mjs [part of a path] */

import { save } from './output.mjs';
import { DISHES } from './dishImages.mjs';
import { IMAGES, addImage } from './sharedShapes.mjs';
import './animationLayers.mjs';
import './onboardingImages.mjs';
import './homeImages.mjs';

for (const [id, dish] of Object.entries(DISHES)) {
  addImage(`dishes/${id}.webp`, [512, 512], 512, dish);
  // Full-width images for the top of the meal screen.
  addImage(`dishesLarge/${id}.webp`, [512, 512], 1080, dish);
}

const wanted = process.argv[2] ?? '';
for (const [path, { size, pixels, content }] of Object.entries(IMAGES)) {
  if (path.includes(wanted)) await save(path, size, content, pixels);
}
