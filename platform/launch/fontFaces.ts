import { loadAsync } from 'expo-font';

export const loadFontFaces = (fonts: Record<string, number>) => loadAsync(fonts);
