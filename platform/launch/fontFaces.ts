import { loadAsync } from 'expo-font';

/** Makes fonts usable under their names. */
export const loadFontFaces = (fonts: Record<string, number>) => loadAsync(fonts);
