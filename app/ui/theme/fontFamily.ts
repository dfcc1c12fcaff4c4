import { type TextStyle } from 'react-native';

/** Phones pass over to their own fonts for letters that a face lacks. */
export const getFontFamily = (name: string) => name;

/** A face has its weight in itself, and so have the phone's own fonts that stand in for it. */
export const getFontWeightStyle = (_face: string): TextStyle => ({});
