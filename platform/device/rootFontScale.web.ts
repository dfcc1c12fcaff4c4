const DEFAULT_FONT_SIZE = 16;
const MAX_SCALE = 2;

function readFontScale() {
  const { document, getComputedStyle } = globalThis;
  if (!document) return 1;
  const scale = parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE;
  return Math.min(Math.max(scale, 1), MAX_SCALE);
}

/** The browser's font size setting, which font sizes in pixels ignore. */
export const rootFontScale = readFontScale();
