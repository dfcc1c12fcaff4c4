import { Asset } from 'expo-asset';

/** As on phones, but each file is asked for at once, not when the page is next laid out. */
export async function loadFontFaces(fonts: Record<string, number>) {
  const faces = Object.entries(fonts).map(
    ([name, file]) => new FontFace(name, `url(${Asset.fromModule(file).uri})`),
  );
  faces.forEach(face => document.fonts.add(face));
  await Promise.all(faces.map(face => face.load()));
}
