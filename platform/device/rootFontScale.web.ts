const USUAL_SIZE = 16;
const LARGEST = 2;

function readZoom() {
  const { document, getComputedStyle } = globalThis;
  if (!document) return 1;
  const wanted = parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL_SIZE;
  return Math.min(Math.max(wanted, 1), LARGEST);
}

/** Browsers enlarge only what has no size of its own. This much larger the person wants texts. */
export const rootFontScale = readZoom();
