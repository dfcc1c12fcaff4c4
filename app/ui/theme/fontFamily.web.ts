import { type TextStyle } from 'react-native';

/** Fonts for scripts that the system font may lack, where browsers would synthesize bold text. */
const OTHER_SCRIPTS = ['Arabic', 'Hebrew', 'Thai', 'Devanagari']
  .map(script => `Noto Sans ${script}`)
  .join(', ');

/**
 * Adds fallbacks for missing glyphs, starting with a text font that includes Greek. Browsers would
 * use a serif font.
 */
export function getFontFamily(name: string) {
  const textFont = name.replace(/Display|Rounded/, 'Text').replace(/-(Heavy|Black).*/, '-Bold');
  return `${name}, ${textFont}, system-ui, ${OTHER_SCRIPTS}, sans-serif`;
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
