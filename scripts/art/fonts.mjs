/**
 * Writes app/assets/fonts: the faces that the interface uses, with the letters of its Latin,
 * Cyrillic, Greek and Vietnamese languages. Other scripts fall back to the phone's own fonts.
 * `.ttf` files go to phones, `.woff2` files to the browser.
 */

import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';

const require = createRequire(import.meta.url);
const target = new URL('../../app/assets/fonts/', import.meta.url);

const FACES = {
  'Inter-Regular': 'inter/400Regular/Inter_400Regular',
  'Inter-Medium': 'inter/500Medium/Inter_500Medium',
  'Inter-Semibold': 'inter/600SemiBold/Inter_600SemiBold',
  'Inter-Bold': 'inter/700Bold/Inter_700Bold',
  'Nunito-Regular': 'nunito/400Regular/Nunito_400Regular',
  'Nunito-Medium': 'nunito/500Medium/Nunito_500Medium',
  'Nunito-Semibold': 'nunito/600SemiBold/Nunito_600SemiBold',
  'Nunito-Bold': 'nunito/700Bold/Nunito_700Bold',
  'Nunito-Heavy': 'nunito/800ExtraBold/Nunito_800ExtraBold',
  'Nunito-HeavyItalic': 'nunito/800ExtraBold_Italic/Nunito_800ExtraBold_Italic',
  'Nunito-Black': 'nunito/900Black/Nunito_900Black',
};

const CHARACTER_RANGES = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x1a0, 0x1a1],
  [0x1af, 0x1b0],
  [0x218, 0x21b],
  [0x2b9, 0x2dd],
  [0x300, 0x328],
  [0x384, 0x3ce],
  [0x400, 0x45f],
  [0x490, 0x491],
  [0x1e80, 0x1e85],
  [0x1e9e, 0x1e9e],
  [0x1ea0, 0x1ef9],
  [0x2009, 0x2044],
  [0x20a9, 0x20bf],
  [0x2116, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
  [0x2248, 0x2265],
];
const CHARACTERS = CHARACTER_RANGES.flatMap(([first, last]) =>
  Array.from({ length: last - first + 1 }, (_, i) => String.fromCodePoint(first + i)),
).join('');
const KEPT_FEATURES = ['ccmp', 'kern', 'locl', 'mark', 'mkmk', 'tnum'];

mkdirSync(target, { recursive: true });
for (const [face, source] of Object.entries(FACES)) {
  const font = readFileSync(require.resolve(`@expo-google-fonts/${source}.ttf`));
  for (const [ending, targetFormat] of [
    ['ttf', 'truetype'],
    ['woff2', 'woff2'],
  ]) {
    const subset = await subsetFont(font, CHARACTERS, {
      targetFormat,
      keepFeatures: KEPT_FEATURES,
    });
    writeFileSync(new URL(`${face}.${ending}`, target), subset);
    console.log(`${face}.${ending} ${Math.round(subset.length / 1024)} KB`);
  }
}
