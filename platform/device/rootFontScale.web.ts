const USUAL_SIZE = 16;
const LARGEST = 2;

function readZoom() {
  const { document, getComputedStyle } = globalThis;
  if (!document) return 1;
  const wanted = parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL_SIZE;
  return Math.min(Math.max(wanted, 1), LARGEST);
}

/**
 * React Native for Web sets font sizes in pixels, which ignore the browser's font size setting.
 * Text is scaled by this factor instead.
 */
export const rootFontScale = readZoom();
