const DEFAULT_FONT_SIZE = 16;
const MAX_SCALE = 2;

function readFontScale() {
  const { document, getComputedStyle } = globalThis;
  if (!document) return 1;
  const scale = parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE;
  return Math.min(Math.max(scale, 1), MAX_SCALE);
}

/**
 * React Native for Web sets font sizes in pixels, which ignore the browser's font size setting.
 * Text is scaled by this factor instead.
 */
export const rootFontScale = readFontScale();
