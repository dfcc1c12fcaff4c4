/** Writes the pictures of the meal plan's dishes: node dishes.mjs [part of an id] */

import { save } from './output.mjs';
import { DISHES } from './recipes.mjs';

const wanted = process.argv[2] ?? '';
for (const [id, picture] of Object.entries(DISHES)) {
  if (id.includes(wanted)) await save(`dishes/${id}.webp`, [512, 512], picture, 512);
}
