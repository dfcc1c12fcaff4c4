import { type TextStyle } from 'react-native';

/** Phones fall back to system fonts for glyphs that a font lacks. */
export const getFontFamily = (name: string) => name;

/** On phones, the weight is part of the font's name. */
export const getFontWeightStyle = (_name: string): TextStyle => ({});
