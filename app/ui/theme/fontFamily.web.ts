import { type TextStyle } from 'react-native';

/** Where the device's own font lacks a script, a browser would make up the bold letters itself. */
const OTHER_SCRIPTS = ['Arabic', 'Hebrew', 'Thai', 'Devanagari']
  .map(script => `Noto Sans ${script}`)
  .join(', ');

/**
 * The browser would set letters that a face lacks in its serif font. This names better ones: first
 * the text face of the same weight, which knows Greek, then the device's own fonts.
 */
export function getFontFamily(name: string) {
  const inText = name.replace(/Display|Rounded/, 'Text').replace(/-(Heavy|Black).*/, '-Bold');
  return `${name}, ${inText}, system-ui, ${OTHER_SCRIPTS}, sans-serif`;
}

const WEIGHTS: [RegExp, TextStyle][] = [
  [/-(Bold|Heavy|Black)/, { fontWeight: '700' }],
  [/-Semibold/, { fontWeight: '600' }],
  [/-Medium/, { fontWeight: '500' }],
  [/-Regular/, { fontWeight: '400' }],
];

/** Which weight the device's own font takes for such letters, Arabic and Hebrew ones for example. */
export const getFontWeightStyle = (name: string): TextStyle =>
  WEIGHTS.find(([pattern]) => pattern.test(name))?.[1] ?? {};
