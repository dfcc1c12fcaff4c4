import { Asset } from 'expo-asset';

const fontUrls = new Map<string, string>();

/** Each font file contains a single weight, so the browser must not synthesize bold text. */
const WEIGHTS = '100 900';

/** Loads all font files immediately, not when text first uses them. */
export async function loadFontFaces(fonts: Record<string, number>) {
  for (const name in fonts) fontUrls.set(name, Asset.fromModule(fonts[name]!).uri);
  const faces = [...fontUrls].map(
    ([name, url]) => new FontFace(name, `url(${url})`, { weight: WEIGHTS }),
  );
  faces.forEach(face => document.fonts.add(face));
  await Promise.all(faces.map(face => face.load()));
}

async function readAsDataUrl(url: string) {
  const file = await (await fetch(url)).blob();
  return new Promise(resolve => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result);
    reader.readAsDataURL(file);
  });
}

/** Returns the `@font-face` rules of all fonts used inside the element, with the files embedded. */
export async function embedFonts(element: HTMLElement): Promise<string> {
  const fontFamilies = [...element.querySelectorAll('*')].map(
    descendant => getComputedStyle(descendant).fontFamily,
  );
  const usedFonts = [...fontUrls].filter(([name]) =>
    fontFamilies.some(family => family.includes(name)),
  );
  const faces = usedFonts.map(async ([name, url]) => {
    const source = String(await readAsDataUrl(url));
    return `@font-face { font-family: '${name}'; font-weight: ${WEIGHTS}; src: url(${source}); }`;
  });
  return (await Promise.all(faces)).join('\n');
}
