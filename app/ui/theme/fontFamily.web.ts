import { type TextStyle } from 'react-native';

/**
 * Fallback fonts for scripts that the system font may lack, where browsers would synthesize bold
 * text.
 */
const OTHER_SCRIPTS = ['Arabic', 'Hebrew', 'Thai', 'Devanagari']
  .map(script => `Noto Sans ${script}`)
  .join(', ');

/**
 * Adds fallback fonts for glyphs that a font lacks: the text font of the same weight, which
 * includes Greek, then system fonts. Browsers would use a serif font otherwise.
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

/** Font weight for glyphs from a fallback font. */
export const getFontWeightStyle = (name: string): TextStyle =>
  WEIGHTS.find(([pattern]) => pattern.test(name))?.[1] ?? {};
