/** Generates the typed indexes of all committed images: pictures.ts, dishes.ts, yogaStills.ts. */

import { readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { basename, extname } from 'node:path';
import { fileURLToPath } from 'node:url';

/**
 * Keeps its trailing slash, so names can be appended to it directly, as in `${assets}dishes.ts`.
 */
const assets = fileURLToPath(new URL('../../app/assets/', import.meta.url));
const MADE = '// Made by scripts/art/generateImageIndex.mjs from the pictures in this folder.\n\n';
/**
 * Top-level folders kept out of Pictures. The two dish folders get exports of their own in
 * dishes.ts.
 */
const APART = ['app', 'dishes', 'dishesLarge', 'fonts'];

/**
 * Takes a folder relative to the assets and calls itself for subfolders, so nested folders become
 * nested objects. Names become unquoted keys, so they must be valid identifiers:
 * yoga/poses/cobra.webp gives cobra inside poses.
 */
function members(folder) {
  // Sorting by name makes the output independent of the order in which the file system lists
  // entries.
  const entries = readdirSync(assets + folder, { withFileTypes: true }).sort((a, b) =>
    a.name < b.name ? -1 : 1,
  );
  return entries
    .filter(entry => entry.isDirectory() || ['.webp', '.png', '.mp4'].includes(extname(entry.name)))
    .map(({ name }) => {
      const path = folder ? `${folder}/${name}` : name;
      // A name without an extension is taken as a folder.
      return extname(name)
        ? `${basename(name, extname(name))}: require('./${path}') as number,`
        : `${name}: {\n${members(path).join('\n')}\n},`;
    });
}

/**
 * Reads folders alone, so a picture lying directly in the assets folder gets no entry.
 */
const groups = readdirSync(assets, { withFileTypes: true })
  .filter(entry => entry.isDirectory() && !APART.includes(entry.name))
  .map(({ name }) => `${name}: {\n${members(name).join('\n')}\n},`);

writeFileSync(
  `${assets}pictures.ts`,
  `${MADE}/** The app's pictures, by the place that shows them. */\nexport const Pictures = {\n${groups.join('\n')}\n};\n`,
);
writeFileSync(
  `${assets}dishes.ts`,
  `${MADE}/** The picture of each dish of the meal plan's catalogue, by dish id. */\nexport const MealPlanDishImages = {\n${members('dishes').join('\n')}\n};\n\n/** The same for places as wide as the screen. */\nexport const LargeDishImages = {\n${members('dishesLarge').join('\n')}\n};\n`,
);

/** Poses for the segments of the yoga videos, by their English titles. The first match is used. */
const POSE_OF = [
  [/4 support/, 'fourPoints'],
  [/Cobra|wave|Bug/i, 'cobra'],
  [/Plank/, 'plank'],
  [/Camel|Arch/i, 'arch'],
  [/Warrior/, 'warrior'],
  [/Utthita/, 'sideAngle'],
  [/lunge/i, 'lunge'],
  [/Paschimottanasana|straight legs/, 'fold'],
  [/bend/i, 'bend'],
  [/Shavasana|lying|the back$/, 'lie'],
  [/Curls|Muktasana/, 'hug'],
  [/Dancing|Scorpion/, 'dogLifted'],
  [/Halasana/, 'plow'],
  [/bridge|tabletop/, 'bridge'],
  [/V.po/, 'boat'],
  [/Balance/, 'tree'],
  [/./, 'lotus'],
];
const titles = readFileSync(`${assets}../locales/en/timecodes.ts`, 'utf8').matchAll(
  /(ex\d+_\d+): '([^']+)'/g,
);
/**
 * The last pattern, /./, matches whatever the others leave, so find has a result to destructure.
 * Each pose name must exist as a picture in yoga/poses, because the generated code reads it from
 * there.
 */
const stills = [...titles].map(([, key, title]) => {
  const [, pose] = POSE_OF.find(([pattern]) => pattern.test(title));
  return `${key}: poses.${pose},`;
});
writeFileSync(
  `${assets}yogaStills.ts`,
  `${MADE}import { Pictures } from './pictures';\n\nconst { poses } = Pictures.yoga;\n\n/** The still of each segment of the yoga videos, by the key of its title. */\nexport const yogaStills = {\n${stills.join('\n')}\n};\n`,
);
